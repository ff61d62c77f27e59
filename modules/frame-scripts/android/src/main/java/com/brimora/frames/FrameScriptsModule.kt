package com.brimora.frames

import android.view.ViewGroup
import android.webkit.WebView
import androidx.webkit.WebViewCompat
import androidx.webkit.WebViewFeature
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Runs a script in every frame of a web view's pages; the web view's library reaches the top one alone. */
class FrameScriptsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("FrameScripts")

    AsyncFunction("add") { viewTag: Int, script: String ->
      // The library wraps the web view. It may have gone by now.
      val view = appContext.findView<ViewGroup>(viewTag)?.getChildAt(0) as? WebView
      if (view != null && WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {
        WebViewCompat.addDocumentStartJavaScript(view, script, setOf("*"))
      }
      Unit
    }.runOnQueue(Queues.MAIN)
  }
}
