package org.tavora.calls

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Starts and stops the foreground service for calls in the background. */
class StopZoomServiceModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("StopZoomServiceModule")

    Function("startNotificationService") { title: String, text: String ->
      CallService.start(context, title, text)
    }

    Function("controlNotificationService") { stops: Boolean ->
      if (stops) CallService.stop(context)
    }
  }
}
