package com.tolvenrik.media

import android.content.Context
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat

/** Of a service that Android lets work only if it shows one. */
fun Context.quietNotification(channelId: String, channelName: String): NotificationCompat.Builder {
  val channel = NotificationChannelCompat.Builder(channelId, NotificationManagerCompat.IMPORTANCE_LOW)
    .setName(channelName)
    .build()
  NotificationManagerCompat.from(this).createNotificationChannel(channel)
  return NotificationCompat.Builder(this, channelId).setContentTitle(applicationInfo.loadLabel(packageManager))
}
