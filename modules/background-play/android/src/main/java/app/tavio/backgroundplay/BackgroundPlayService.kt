package app.tavio.backgroundplay

import android.app.Notification
import android.app.PendingIntent
import android.app.Service
import android.content.Context
import android.content.Intent
import android.content.pm.ServiceInfo
import android.net.wifi.WifiManager
import android.os.IBinder
import android.os.PowerManager
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat
import androidx.core.app.ServiceCompat
import androidx.core.content.ContextCompat

/** Keeps the process, the processor and the network awake while a broadcast plays behind other apps. */
class BackgroundPlayService : Service() {
  private var wakeLock: PowerManager.WakeLock? = null
  private var wifiLock: WifiManager.WifiLock? = null

  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    running = this
    val type = ServiceInfo.FOREGROUND_SERVICE_TYPE_MEDIA_PLAYBACK
    ServiceCompat.startForeground(this, NOTIFICATION, notificationFor(intent ?: Intent()), type)
    if (isWanted) holdLocks() else stopSelf()
    // Once the process is gone, so is the broadcast.
    return START_NOT_STICKY
  }

  private fun notificationFor(intent: Intent): Notification {
    val channelId = intent.getStringExtra(CHANNEL_ID).orEmpty()
    val importance = NotificationManagerCompat.IMPORTANCE_DEFAULT
    val channel = NotificationChannelCompat.Builder(channelId, importance)
      .setName(intent.getStringExtra(CHANNEL_NAME))
      .setLightsEnabled(false)
      .setVibrationEnabled(false)
      .build()
    NotificationManagerCompat.from(this).createNotificationChannel(channel)

    val openApp = packageManager.getLaunchIntentForPackage(packageName)?.let {
      PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE)
    }
    val icon = resources.getIdentifier("notification_icon", "drawable", packageName)
    return NotificationCompat.Builder(this, channelId)
      .setSmallIcon(if (icon != 0) icon else applicationInfo.icon)
      .setContentTitle(intent.getStringExtra(TITLE))
      .setContentText(intent.getStringExtra(BODY))
      .setContentIntent(openApp)
      .setOngoing(true)
      .setSilent(true)
      .build()
  }

  private fun holdLocks() {
    if (wakeLock != null) return
    val power = getSystemService(Context.POWER_SERVICE) as PowerManager
    wakeLock = power.newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "tavio:live").apply { acquire(LONGEST_MS) }
    val wifi = applicationContext.getSystemService(Context.WIFI_SERVICE) as WifiManager
    @Suppress("DEPRECATION") // Its successor works only while the app is in front.
    wifiLock = wifi.createWifiLock(WifiManager.WIFI_MODE_FULL_HIGH_PERF, "tavio:live").apply { acquire() }
  }

  /** Who swipes the app away has seen enough. */
  override fun onTaskRemoved(rootIntent: Intent?) = stopSelf()

  override fun onDestroy() {
    running = null
    wakeLock?.takeIf { it.isHeld }?.release()
    wifiLock?.takeIf { it.isHeld }?.release()
    super.onDestroy()
  }

  companion object {
    const val CHANNEL_ID = "channelId"
    const val CHANNEL_NAME = "channelName"
    const val TITLE = "title"
    const val BODY = "body"
    private const val NOTIFICATION = 1320
    /** No broadcast lasts for longer. */
    private const val LONGEST_MS = 12 * 60 * 60 * 1000L

    // Used on the main thread only. A service that is stopped before it has shown its notification takes the
    // whole app down with it, so one that is still starting ends itself.
    private var isWanted = false
    private var running: BackgroundPlayService? = null

    fun begin(context: Context, notification: Intent) {
      isWanted = true
      ContextCompat.startForegroundService(context, notification)
    }

    fun end() {
      isWanted = false
      running?.stopSelf()
    }
  }
}
