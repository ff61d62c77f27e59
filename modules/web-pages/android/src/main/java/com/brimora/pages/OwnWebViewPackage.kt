package com.brimora.pages

import android.Manifest
import android.content.pm.PackageManager
import android.net.Uri
import android.net.http.SslError
import android.os.Message
import android.view.View
import android.webkit.ConsoleMessage
import android.webkit.DownloadListener
import android.webkit.GeolocationPermissions
import android.webkit.PermissionRequest
import android.webkit.SslErrorHandler
import android.webkit.ValueCallback
import android.webkit.WebChromeClient
import android.webkit.WebResourceRequest
import android.webkit.WebView
import com.facebook.react.ReactPackage
import com.facebook.react.ViewManagerOnDemandReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewClient
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** The request of a file field that wants a new photo or video, but also takes an existing file. */
private class AnyFile(private val theirs: WebChromeClient.FileChooserParams) : WebChromeClient.FileChooserParams() {
  override fun isCaptureEnabled() = false

  override fun getMode() = theirs.mode

  override fun getAcceptTypes(): Array<String> = theirs.acceptTypes

  override fun getTitle() = theirs.title

  override fun getFilenameHint() = theirs.filenameHint

  override fun createIntent() = theirs.createIntent()
}

/**
 * Denies pages the camera, the microphone and the location. The client of react-native-webview 13.16, which gets all
 * other calls, would grant a page the camera and the microphone as soon as the app has the permissions.
 */
private class OwnChromeClient(private val theirs: WebChromeClient) : WebChromeClient() {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  override fun onGeolocationPermissionsShowPrompt(origin: String, callback: GeolocationPermissions.Callback) =
    callback.invoke(origin, false, false)

  override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, result: Message) =
    theirs.onCreateWindow(view, isDialog, isUserGesture, result)

  override fun onConsoleMessage(message: ConsoleMessage) = theirs.onConsoleMessage(message)

  override fun onProgressChanged(view: WebView, progress: Int) = theirs.onProgressChanged(view, progress)

  /**
   * For a file field that wants a new photo, react-native-webview 13.16 opens nothing while the app may not use the
   * camera, and never anything for one that wants a new file of another kind. The field would then stay dead.
   */
  override fun onShowFileChooser(view: WebView, done: ValueCallback<Array<Uri>>, chooser: FileChooserParams): Boolean {
    val hasCamera = view.context.checkSelfPermission(Manifest.permission.CAMERA) == PackageManager.PERMISSION_GRANTED
    val opensCamera = hasCamera && chooser.acceptTypes.all { it.startsWith("image") }
    return theirs.onShowFileChooser(view, done, if (opensCamera) chooser else AnyFile(chooser))
  }

  override fun getDefaultVideoPoster() = theirs.defaultVideoPoster

  override fun onShowCustomView(view: View, callback: CustomViewCallback) = theirs.onShowCustomView(view, callback)

  override fun onHideCustomView() = theirs.onHideCustomView()
}

/** The schemes of addresses that a web view can show. */
private val SHOWN = setOf("http", "https", "about", "blob", "data")

private class OwnViewClient : RNCWebViewClient() {
  /**
   * Android also asks about the frames within a page, unless their address is a web address. They may show what the page
   * itself has made, such as a receipt.
   */
  override fun shouldOverrideUrlLoading(view: WebView, request: WebResourceRequest): Boolean {
    val isOwnFrame = !request.isForMainFrame && request.url.scheme?.lowercase() in SHOWN
    return !isOwnFrame && super.shouldOverrideUrlLoading(view, request)
  }

  /**
   * react-native-webview 13.16 asks the script whether an address may load, and loads it if no answer comes within a
   * quarter of a second. The address of another app, such as a bank's, would then replace the page by an error.
   */
  override fun shouldOverrideUrlLoading(view: WebView, url: String) =
    super.shouldOverrideUrlLoading(view, url) || Uri.parse(url).scheme?.lowercase() !in SHOWN

  /** react-native-webview 13.16 ends the app if the certificate is refused before the view has an address. */
  override fun onReceivedSslError(view: WebView, handler: SslErrorHandler, error: SslError) {
    if (view.url != null) return super.onReceivedSslError(view, handler, error)
    handler.cancel()
    onReceivedError(view, error.primaryError, "SSL error", error.url)
  }
}

private class OwnWebView(context: ThemedReactContext) : RNCWebView(context) {
  private var theirs: WebChromeClient? = null

  override fun setWebChromeClient(client: WebChromeClient?) {
    theirs = client
    // react-native-webview 13.16 initialises only a client of its own class, so that client is set first.
    super.setWebChromeClient(client)
    if (client != null) super.setWebChromeClient(OwnChromeClient(client))
  }

  override fun getWebChromeClient() = theirs

  /**
   * react-native-webview 13.16 drops files that exist only in the page, such as a QR code. The app gets their address as
   * a message.
   */
  override fun setDownloadListener(listener: DownloadListener?) =
    super.setDownloadListener { address, agent, disposition, type, length ->
      if (address.startsWith("http")) listener?.onDownloadStart(address, agent, disposition, type, length)
      else onMessage(address, url.orEmpty())
    }
}

private class OwnWebViewManager : RNCWebViewManager() {
  override fun createViewInstance(context: ThemedReactContext) =
    RNCWebViewManagerImpl(true).createViewInstance(context, OwnWebView(context))

  override fun addEventEmitters(context: ThemedReactContext, view: RNCWebViewWrapper) {
    view.webView.webViewClient = OwnViewClient()
  }
}

/**
 * React Native 0.86 searches packages that create view managers on demand first. This package therefore takes
 * precedence over that of react-native-webview, which creates its view managers ahead of time.
 */
class OwnWebViewPackage : ReactPackage, ViewManagerOnDemandReactPackage {
  override fun getViewManagerNames(reactContext: ReactApplicationContext) = listOf(RNCWebViewManagerImpl.NAME)

  override fun createViewManager(reactContext: ReactApplicationContext, viewManagerName: String): ViewManager<*, *>? =
    if (viewManagerName == RNCWebViewManagerImpl.NAME) OwnWebViewManager() else null

  override fun createViewManagers(reactContext: ReactApplicationContext) = emptyList<ViewManager<*, *>>()
}
