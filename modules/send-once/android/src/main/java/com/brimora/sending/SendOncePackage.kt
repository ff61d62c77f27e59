package com.brimora.sending

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.Socket
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit
import okhttp3.Connection
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/** The app's own requests to its backend have this header. Requests of libraries do not. */
private const val OWN_HEADER = "X-Client-Type"

/**
 * A request body that OkHttp sends only once. OkHttp, the HTTP library of React Native 0.86, repeats a request whose
 * connection dies, although the backend may already have processed it, and a payment would be made twice. OkHttp may
 * still try another address as long as nothing has been sent.
 */
private class BodySentOnce(private val body: RequestBody) : RequestBody() {
  /** Whether the last attempt certainly had no effect at the backend. */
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

/**
 * Whether the connection is closed. No response is expected yet, so a connection on which data arrives is unusable
 * too.
 */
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
 * OkHttp checks a connection only after ten idle seconds, but many servers close theirs after five. HTTP/2 needs no
 * check, because OkHttp notices when such a connection is closed.
 */
private fun Connection.hasEnded() = protocol() == Protocol.HTTP_1_1 && socket().hasEnded()

/** Runs for each attempt to send a request, after OkHttp has chosen a connection. */
private val watchSending = Interceptor { chain ->
  val request = chain.request()
  val body = request.body as? BodySentOnce ?: return@Interceptor chain.proceed(request)
  val connection = chain.connection()
  body.maySendAgain = connection != null && connection.hasEnded()
  // Nothing can be sent on a closed socket, so OkHttp takes another connection.
  if (body.maySendAgain) connection?.socket()?.close()
  val response = chain.proceed(request)
  // These redirects require the body to be sent again. With 421, a server refuses a request that came over a connection
  // to another of its hosts, and OkHttp then opens a new one.
  body.maySendAgain = response.code in listOf(307, 308, 421)
  response
}

class SendOncePackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) =
    listOf(
      object : ApplicationLifecycleListener {
        // This runs before any script.
        override fun onCreate(application: Application) {
          // All requests to a host share one HTTP/2 connection. If it dies without being closed, OkHttp would go on
          // using it, and nothing would load until the app is ended. A shorter interval would cut off slow uploads, and
          // payments whose answer comes after a tunnel. Pictures have a client of their own, which is built here too.
          // The clients have no cache, because it would keep documents on the phone.
          OkHttpClientProvider.setOkHttpClientFactory {
            OkHttpClientProvider.createClientBuilder().pingInterval(60, TimeUnit.SECONDS).build()
          }
          // React Native 0.86 has only one custom client builder, which it uses for every request.
          NetworkingModule.setCustomClientBuilder(
            CustomClientBuilder {
              // By default, OkHttp sends only five requests to a host at a time, and five that get no response would
              // hold up a payment. React Native cancels requests through this dispatcher, so it is not replaced.
              val dispatcher = it.build().dispatcher
              dispatcher.maxRequestsPerHost = dispatcher.maxRequests
              it.addInterceptor(sendOnce).addNetworkInterceptor(watchSending)
            },
          )
        }
      },
    )
}
