package com.tolvenrik.media

import android.app.Notification
import android.app.PendingIntent
import android.app.Service
import android.content.Intent
import android.os.IBinder
import android.os.PowerManager
import android.util.Log

private const val NOTIFICATION_ID = 4100
/** Enough for nearly everything. What hangs, as its server has gone, must not empty the battery. */
private const val LONGEST_AWAKE_MS = 30L * 60 * 1000

/**
 * While it runs, Android lets the app work and keeps it online, also behind other apps, in a pocket, and after it was swiped
 * away. The files are sent by the app itself. Android shows the notification only when that takes a while.
 */
class UploadService : Service() {
  private val wakeLock by lazy {
    (getSystemService(POWER_SERVICE) as PowerManager)
      .newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "Tolvenrik:upload")
      .apply { setReferenceCounted(false) }
  }

  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      startForeground(NOTIFICATION_ID, notification())
      wakeLock.acquire(LONGEST_AWAKE_MS)
    } catch (error: RuntimeException) {
      // Somebody has left the app in this very moment, or has uploaded for hours today. The app goes on as long as it can.
      Log.w("UploadService", "Uploads get no time of their own", error)
      stopSelf()
    }
    return START_NOT_STICKY
  }

  /** Android ends the app if the service stays. */
  override fun onTimeout(startId: Int, fgsType: Int) = stopSelf()

  override fun onDestroy() {
    wakeLock.release()
    super.onDestroy()
  }

  private fun notification(): Notification = quietNotification("tolvenrik_uploads", "Tolvenrik Uploads")
    .setSmallIcon(android.R.drawable.stat_sys_upload)
    .setProgress(0, 0, true)
    .setContentIntent(linkToApp())
    .build()

  private fun linkToApp(): PendingIntent? = packageManager.getLaunchIntentForPackage(packageName)?.let {
    PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE)
  }
}
