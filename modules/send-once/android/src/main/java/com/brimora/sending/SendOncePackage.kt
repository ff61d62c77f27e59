package com.brimora.sending

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import okhttp3.Interceptor
import okhttp3.RequestBody
import okio.BufferedSink

/** The app's own requests to its backend carry this header, and no library's do. */
private const val OWN_HEADER = "X-Client-Type"

/**
 * OkHttp sends a request again when its connection dies, though the backend may have carried it out: a payment
 * would be made twice. A body that can be written only once stays with its first sending; another address is still
 * tried while nothing has left.
 */
private class BodySentOnce(private val body: RequestBody) : RequestBody() {
  /** The answer to the last sending was a redirect, which carries nothing out: the body has to follow it. */
  var isSentOn = false

  override fun isOneShot() = !isSentOn

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private val sendOnce = Interceptor { chain ->
  val request = chain.request()
  val body = request.body
  if (body == null || request.header(OWN_HEADER) == null) chain.proceed(request)
  else chain.proceed(request.newBuilder().method(request.method, BodySentOnce(body)).build())
}

/** Runs for each sending, once there is a connection. */
private val followRedirects = Interceptor { chain ->
  val body = chain.request().body as? BodySentOnce
  body?.isSentOn = false
  val response = chain.proceed(chain.request())
  body?.isSentOn = response.code == 307 || response.code == 308
  response
}

class SendOncePackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) =
    listOf(
      object : ApplicationLifecycleListener {
        // No script runs yet. React Native has room for one such builder, and uses it for each request.
        override fun onCreate(application: Application) =
          NetworkingModule.setCustomClientBuilder(
            CustomClientBuilder { it.addInterceptor(sendOnce).addNetworkInterceptor(followRedirects) },
          )
      },
    )
}
