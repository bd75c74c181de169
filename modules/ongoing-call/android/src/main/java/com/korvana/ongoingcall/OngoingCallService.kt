package com.korvana.ongoingcall

import android.app.Notification
import android.app.PendingIntent
import android.app.Service
import android.content.Intent
import android.os.IBinder
import androidx.core.app.NotificationCompat

internal const val TITLE = "title"

/** The app creates this channel at every start (src/platform/notifications). Without it, Android would end the app. */
private const val CHANNEL = "notification-channel-low-importance"

/** Shows a notification during a call. While this service runs, Android lets the app use the microphone behind other apps. */
class OngoingCallService : Service() {
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      startForeground(1, createNotification(intent?.getStringExtra(TITLE))) // for the microphone, as the manifest says
    } catch (_: Exception) {
      stopSelf() // the patient has already left the app, or has forbidden the microphone: the call goes on without a notification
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
