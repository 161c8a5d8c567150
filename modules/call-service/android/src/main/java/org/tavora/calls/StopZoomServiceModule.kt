package org.tavora.calls

import android.content.Context
import android.content.Intent
import androidx.core.content.ContextCompat
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Starts and stops the notice under which a call goes on while the user looks at another app. */
class StopZoomServiceModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("StopZoomServiceModule")

    Function("startNotificationService") { title: String, text: String ->
      val service = Intent(context, CallService::class.java)
        .putExtra(CallService.TITLE, title)
        .putExtra(CallService.TEXT, text)
      ContextCompat.startForegroundService(context, service)
      Unit
    }

    Function("controlNotificationService") { stops: Boolean ->
      if (stops) context.stopService(Intent(context, CallService::class.java))
      Unit
    }
  }
}
