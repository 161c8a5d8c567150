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

/** While it runs, Android leaves the app its microphone. A press on its notice leads back into the app. */
class CallService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    val title = intent?.getStringExtra(TITLE).orEmpty()
    val channel = NotificationChannelCompat.Builder(CHANNEL, NotificationManagerCompat.IMPORTANCE_LOW)
    NotificationManagerCompat.from(this).createNotificationChannel(channel.setName(title).build())

    val app = packageManager.getLaunchIntentForPackage(packageName)
    // The app's own icon fills its square: of such signs Android shows nothing but the outline.
    val sign = resources.getIdentifier("notification_icon", "drawable", packageName)
    val notice = NotificationCompat.Builder(this, CHANNEL)
      .setContentTitle(title)
      .setContentText(intent?.getStringExtra(TEXT).orEmpty())
      .setSmallIcon(if (sign != 0) sign else applicationInfo.icon)
      .setOngoing(true)
      .setContentIntent(app?.let { PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE) })
      .build()
    // Older Androids know no kinds of such services.
    val kind =
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) ServiceInfo.FOREGROUND_SERVICE_TYPE_MICROPHONE else 0
    ServiceCompat.startForeground(this, NOTICE, notice, kind)
    isShown = true
    if (!isWanted) stopSelf()
    return START_NOT_STICKY
  }

  /** The user has closed the app: the call is over. */
  override fun onTaskRemoved(rootIntent: Intent?) = stopSelf()

  /**
   * Android ends an app that stops such a service before its notice has come. Whoever stops it as early as that leaves
   * it to the service, which runs on another thread: each side writes its own flag before it reads the other's.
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
