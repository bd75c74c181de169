package com.korvana.ongoingcall

import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class OngoingCallModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OngoingCall")

    AsyncFunction("start") { title: String ->
      start(title)
    }

    AsyncFunction("stop") {
      stop()
    }

    // The app's script restarts, and will not know of the call.
    OnDestroy {
      stop()
    }
  }

  private fun start(title: String) {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    // Not startForegroundService: with it, Android ends the app if the service is not allowed into the foreground.
    context.startService(Intent(context, OngoingCallService::class.java).putExtra(TITLE, title))
  }

  private fun stop() {
    val context = appContext.reactContext ?: return
    context.stopService(Intent(context, OngoingCallService::class.java))
  }
}
