package org.tavora.calls

import android.graphics.Bitmap
import android.os.Message
import android.view.View
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import android.webkit.WebView
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewPackage
import com.reactnativecommunity.webview.RNCWebViewWrapper

/**
 * On Android react-native-webview grants web pages the camera and microphone as soon as the app has the permissions.
 * This package makes it respect `mediaCapturePermissionGrantType="deny"`, as on iOS.
 */
class WebPagesPackage : RNCWebViewPackage() {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<*, *>> =
    listOf(WebPageManager())
}

class WebPageManager : RNCWebViewManager() {
  private val library = RNCWebViewManagerImpl(true)

  override fun createViewInstance(context: ThemedReactContext): RNCWebViewWrapper =
    library.createViewInstance(context, WebPage(context))

  override fun setMediaCapturePermissionGrantType(view: RNCWebViewWrapper, value: String?) {
    (view.webView as WebPage).isDenied = value == "deny"
  }

  override fun setAllowsFullscreenVideo(view: RNCWebViewWrapper, value: Boolean) {
    (view.webView as WebPage).mayFillScreen = value
    super.setAllowsFullscreenVideo(view, value)
  }
}

private class WebPage(context: ThemedReactContext) : RNCWebView(context) {
  var isDenied = false
  var mayFillScreen = false

  /** The library replaces the client whenever one of its props changes, so each new one is wrapped. */
  override fun setWebChromeClient(client: WebChromeClient?) = super.setWebChromeClient(
    when {
      client !is RNCWebChromeClient -> client
      mayFillScreen -> FullScreenClient(this, client)
      else -> GuardedClient(this, client)
    }
  )
}

/** Delegates to the library's client, but can deny camera and microphone. */
private open class GuardedClient(private val page: WebPage, private val client: RNCWebChromeClient) :
  RNCWebChromeClient(page) {
  override fun onPermissionRequest(request: PermissionRequest) =
    if (page.isDenied) request.deny() else client.onPermissionRequest(request)

  // This setting is stored in the library's own client, so pass it on.
  override fun setAllowsProtectedMedia(enabled: Boolean) = client.setAllowsProtectedMedia(enabled)

  override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, result: Message) =
    client.onCreateWindow(view, isDialog, isUserGesture, result)

  override fun getDefaultVideoPoster(): Bitmap? = client.defaultVideoPoster
}

/**
 * Android shows the full-screen button of videos if the client's class overrides these functions, so they need a class
 * of their own.
 */
private class FullScreenClient(page: WebPage, private val client: RNCWebChromeClient) : GuardedClient(page, client) {
  override fun onShowCustomView(view: View, callback: CustomViewCallback) = client.onShowCustomView(view, callback)

  override fun onHideCustomView() = client.onHideCustomView()
}
