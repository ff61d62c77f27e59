package com.brimora.work

import android.content.Context
import android.util.Log
import androidx.startup.Initializer
import androidx.work.Configuration
import androidx.work.WorkManager
import java.util.concurrent.Executors

/**
 * While the phone's storage is full, androidx.work 2.8 cannot open its database, and throws on a thread of its own.
 * That would end the app a second after every start, and hot-updater would take back a new bundle for it. These threads
 * only note the exception.
 */
private val threads = Executors.newFixedThreadPool(2) { task ->
  Thread(task, "WM.task").apply {
    setUncaughtExceptionHandler { _, error -> Log.w("BackgroundWork", error) }
  }
}

/** Replaces the library's own initializer, at the same moment of the start. */
class BackgroundWorkInitializer : Initializer<WorkManager> {
  override fun create(context: Context): WorkManager {
    WorkManager.initialize(context, Configuration.Builder().setTaskExecutor(threads).build())
    return WorkManager.getInstance(context)
  }

  override fun dependencies() = emptyList<Class<out Initializer<*>>>()
}
