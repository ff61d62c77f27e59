package com.brimora.sending

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.Socket
import java.net.SocketTimeoutException
import okhttp3.Connection
import okhttp3.Interceptor
import okhttp3.Protocol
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
  /** The last sending has carried nothing out. */
  var maySendAgain = false

  override fun isOneShot() = !maySendAgain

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

/** No answer is awaited, so a connection on which something comes is of no use either. */
private fun Socket.hasEnded() =
  try {
    val usual = soTimeout
    soTimeout = 1
    try {
      getInputStream().read()
      true
    } finally {
      soTimeout = usual
    }
  } catch (_: SocketTimeoutException) {
    false
  } catch (_: IOException) {
    true
  }

/**
 * OkHttp looks whether a connection still lives only after ten idle seconds, and many servers close theirs after five.
 * With HTTP/2 it always knows.
 */
private fun Connection.hasEnded() = protocol() == Protocol.HTTP_1_1 && socket().hasEnded()

/** Runs for each sending, once there is a connection. */
private val watchSending = Interceptor { chain ->
  val request = chain.request()
  val body = request.body as? BodySentOnce ?: return@Interceptor chain.proceed(request)
  val connection = chain.connection()
  body.maySendAgain = connection != null && connection.hasEnded()
  // Nothing can leave by a closed socket, and OkHttp then takes another connection.
  if (body.maySendAgain) connection?.socket()?.close()
  val response = chain.proceed(request)
  // The body has to follow a redirect.
  body.maySendAgain = response.code == 307 || response.code == 308
  response
}

class SendOncePackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) =
    listOf(
      object : ApplicationLifecycleListener {
        // No script runs yet. React Native has room for one such builder, and uses it for each request.
        override fun onCreate(application: Application) =
          NetworkingModule.setCustomClientBuilder(
            CustomClientBuilder { it.addInterceptor(sendOnce).addNetworkInterceptor(watchSending) },
          )
      },
    )
}
