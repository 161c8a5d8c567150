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
 * The library hands every web page the camera and the microphone once the app has them. Here a page gets them only if
 * `mediaCapturePermissionGrantType` says so, a property that the library heeds on iPhones alone.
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
    (view.webView as WebPage).mayAskForCamera = value == "prompt"
  }
}

private class WebPage(context: ThemedReactContext) : RNCWebView(context) {
  var mayAskForCamera = false

  /** The library sets a new client whenever one of its properties changes. */
  override fun setWebChromeClient(client: WebChromeClient?) =
    super.setWebChromeClient(if (client is RNCWebChromeClient) GuardedClient(this, client) else client)
}

/** The library's client, but for one question. */
private class GuardedClient(private val page: WebPage, private val client: RNCWebChromeClient) :
  RNCWebChromeClient(page) {
  override fun onPermissionRequest(request: PermissionRequest) =
    if (page.mayAskForCamera) client.onPermissionRequest(request) else request.deny()

  // What the library told its own client, or made it do for videos on the full screen, stays with that one.
  override fun setAllowsProtectedMedia(enabled: Boolean) = client.setAllowsProtectedMedia(enabled)

  override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, result: Message) =
    client.onCreateWindow(view, isDialog, isUserGesture, result)

  override fun getDefaultVideoPoster(): Bitmap? = client.defaultVideoPoster

  override fun onShowCustomView(view: View, callback: CustomViewCallback) = client.onShowCustomView(view, callback)

  override fun onHideCustomView() = client.onHideCustomView()
}
