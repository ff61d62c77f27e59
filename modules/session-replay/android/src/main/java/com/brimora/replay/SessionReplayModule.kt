package com.brimora.replay

import android.app.Activity
import android.app.Application
import android.os.Bundle
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.sentry.Sentry

/** Pauses and resumes the crash reporter's session replay, which records the screen and the touches. */
class SessionReplayModule : Module() {
  @Volatile private var isHeld = false

  /** While the crash reporter is off, this controller does nothing. */
  private val replay
    get() = Sentry.getCurrentScopes().options.replayController

  private val application
    get() = appContext.reactContext?.applicationContext as? Application

  /**
   * The replay of @sentry/react-native 7.11 resumes automatically when the app returns to the foreground, even if a
   * library's activity is on top. This callback pauses it again.
   */
  private val holdAgain =
    object : Application.ActivityLifecycleCallbacks {
      override fun onActivityResumed(activity: Activity) {
        if (isHeld) replay.pause()
      }

      override fun onActivityCreated(activity: Activity, state: Bundle?) = Unit

      override fun onActivityStarted(activity: Activity) = Unit

      override fun onActivityPaused(activity: Activity) = Unit

      override fun onActivityStopped(activity: Activity) = Unit

      override fun onActivitySaveInstanceState(activity: Activity, state: Bundle) = Unit

      override fun onActivityDestroyed(activity: Activity) = Unit
    }

  override fun definition() = ModuleDefinition {
    Name("SessionReplay")

    OnCreate { application?.registerActivityLifecycleCallbacks(holdAgain) }

    Function("pause") {
      isHeld = true
      replay.pause()
    }

    Function("resume") {
      isHeld = false
      replay.resume()
    }

    OnDestroy { application?.unregisterActivityLifecycleCallbacks(holdAgain) }
  }
}
