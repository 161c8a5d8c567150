package org.tavora.calls

import android.app.PendingIntent
import android.app.Service
import android.content.Context
import android.content.Intent
import android.content.pm.ServiceInfo
import android.os.Build
import android.os.IBinder
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat
import androidx.core.app.ServiceCompat
import androidx.core.content.ContextCompat

/**
 * Foreground service that keeps the microphone available during a call while the app is in the background. Tapping its
 * notification returns to the app.
 */
class CallService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    val title = intent?.getStringExtra(TITLE).orEmpty()
    val channel = NotificationChannelCompat.Builder(CHANNEL, NotificationManagerCompat.IMPORTANCE_LOW)
    NotificationManagerCompat.from(this).createNotificationChannel(channel.setName(title).build())

    val app = packageManager.getLaunchIntentForPackage(packageName)
    // Notification icons are drawn as a silhouette: the launcher icon would appear as a plain square.
    val sign = resources.getIdentifier("notification_icon", "drawable", packageName)
    val notice = NotificationCompat.Builder(this, CHANNEL)
      .setContentTitle(title)
      .setContentText(intent?.getStringExtra(TEXT).orEmpty())
      .setSmallIcon(if (sign != 0) sign else applicationInfo.icon)
      .setOngoing(true)
      .setContentIntent(app?.let { PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE) })
      .build()
    // Android before version 11 has no microphone type for foreground services.
    val kind =
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) ServiceInfo.FOREGROUND_SERVICE_TYPE_MICROPHONE else 0
    ServiceCompat.startForeground(this, NOTICE, notice, kind)
    isShown = true
    if (!isWanted) stopSelf()
    return START_NOT_STICKY
  }

  /** The user has swiped the app away, which ends the call. */
  override fun onTaskRemoved(rootIntent: Intent?) = stopSelf()

  /**
   * Race condition: Android kills an app that stops a foreground service before its notification is shown. `stop`
   * therefore only stops a service that is already shown; otherwise `onStartCommand` stops it. They run on different
   * threads, so each writes its own flag before reading the other's.
   */
  companion object {
    @Volatile private var isWanted = false
    @Volatile private var isShown = false

    fun start(context: Context, title: String, text: String) {
      isWanted = true
      isShown = false
      val service = Intent(context, CallService::class.java).putExtra(TITLE, title).putExtra(TEXT, text)
      ContextCompat.startForegroundService(context, service)
    }

    fun stop(context: Context) {
      isWanted = false
      if (isShown) context.stopService(Intent(context, CallService::class.java))
    }

    private const val TITLE = "title"
    private const val TEXT = "text"
    private const val CHANNEL = "calls"
    private const val NOTICE = 1
  }
}
