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

/**
 * The photos and videos that a user takes for a page's file field. react-native-webview 13.16 leaves them in the
 * app's external folder.
 */
private val CAPTURED = Regex("image-.*\\.jpg|video-.*\\.mp4")

/** Functions that react-native-webview 13.16 lacks. */
class WebPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebPages")

    // react-native-webview 13.16 runs its scripts only in the top frame.
    AsyncFunction("runInFrames") { viewTag: Int, script: String ->
      // `viewTag` belongs to the library's wrapper around the web view, which may already be unmounted.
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
