package com.brimora.minimize

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Moves the app to the background, like the home button. */
class AppMinimizeModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppMinimize")

    Function("minimize") {
      // There is no activity if a push has started the app in the background.
      appContext.currentActivity?.let { activity -> activity.runOnUiThread { activity.moveTaskToBack(true) } }
      Unit
    }
  }
}
