package com.brimora.minimize

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Sends the app to the background as the home button does. */
class AppMinimizeModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppMinimize")

    Function("minimize") {
      // A push may have woken the app without any screen.
      appContext.currentActivity?.let { activity -> activity.runOnUiThread { activity.moveTaskToBack(true) } }
      Unit
    }
  }
}
