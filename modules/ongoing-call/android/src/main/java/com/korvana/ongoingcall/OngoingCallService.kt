package com.korvana.ongoingcall

import android.app.Notification
import android.app.PendingIntent
import android.app.Service
import android.content.Intent
import android.os.IBinder
import androidx.core.app.NotificationCompat

internal const val TITLE = "title"

/** The app makes it at every start (src/platform/notifications): Android ends an app that names a channel which is not there. */
private const val CHANNEL = "notification-channel-low-importance"

/** Does nothing but show a notification: for as long, Android leaves the app its microphone while another one is in front. */
class OngoingCallService : Service() {
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      startForeground(1, createNotification(intent?.getStringExtra(TITLE))) // for the microphone, as the manifest says
    } catch (_: Exception) {
      stopSelf() // the patient has left the app already, or taken its microphone away: the call goes on without
    }
    return START_NOT_STICKY
  }

  private fun createNotification(title: String?): Notification {
    val backToApp = packageManager.getLaunchIntentForPackage(packageName)?.let {
      PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE)
    }
    return NotificationCompat.Builder(this, CHANNEL)
      .setContentTitle(title)
      .setSmallIcon(resources.getIdentifier("notification_icon", "drawable", packageName))
      .setContentIntent(backToApp)
      .setCategory(NotificationCompat.CATEGORY_CALL)
      .build()
  }

  override fun onBind(intent: Intent?): IBinder? = null
}
