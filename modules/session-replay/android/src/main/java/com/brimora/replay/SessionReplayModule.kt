package com.brimora.replay

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.sentry.Sentry

/** Holds the crash reporter's replay, which records where the fingers go, while a secret is tapped in. */
class SessionReplayModule : Module() {
  /** Does nothing while the reporter is off. */
  private val replay
    get() = Sentry.getCurrentScopes().options.replayController

  override fun definition() = ModuleDefinition {
    Name("SessionReplay")

    Function("pause") { replay.pause() }

    Function("resume") { replay.resume() }
  }
}
