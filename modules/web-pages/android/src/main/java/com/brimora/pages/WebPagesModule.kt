package com.brimora.pages

import android.view.ViewGroup
import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import androidx.webkit.WebViewCompat
import androidx.webkit.WebViewFeature
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the web view's library leaves in the app's external folder for a page's file field. */
private val CAPTURED = Regex("image-.*\\.jpg|video-.*\\.mp4")

/** What the web view's library has no function for. */
class WebPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebPages")

    // The library runs its scripts in the top frame alone.
    AsyncFunction("runInFrames") { viewTag: Int, script: String ->
      // The library wraps the web view. It may have gone by now.
      val view = appContext.findView<ViewGroup>(viewTag)?.getChildAt(0) as? WebView
      if (view != null && WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {
        WebViewCompat.addDocumentStartJavaScript(view, script, setOf("*"))
      }
      Unit
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("forget") {
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies { cookies.flush() }
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)

    Function("discardCaptured") {
      val folder = appContext.reactContext?.getExternalFilesDir(null)
      folder?.listFiles { _, name -> CAPTURED.matches(name) }?.forEach { it.delete() }
      Unit
    }
  }
}
