package com.brimora.replay

import android.app.Activity
import android.app.Application
import android.os.Bundle
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.sentry.Sentry

/** Holds the crash reporter's replay, which records what is shown and where the fingers go. */
class SessionReplayModule : Module() {
  @Volatile private var isHeld = false

  /** Does nothing while the reporter is off. */
  private val replay
    get() = Sentry.getCurrentScopes().options.replayController

  private val application
    get() = appContext.reactContext?.applicationContext as? Application

  /** On the app's return to the screen its replay goes on by itself, also under a library's screen. */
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
