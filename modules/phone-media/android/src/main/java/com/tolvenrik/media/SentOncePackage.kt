package com.tolvenrik.media

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okio.BufferedSink

/** Servers close a connection that rests, some after five seconds: what is sent there just then would fail. */
private val connections = ConnectionPool(5, 4, TimeUnit.SECONDS)

/**
 * By itself, OkHttp sends a request again when the connection breaks before its answer, also one that has arrived: a purchase
 * would be paid twice, and the app would hear of one. What can be sent only once is left to the app.
 */
class SentOncePackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(
    object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) = OkHttpClientProvider.setOkHttpClientFactory {
        OkHttpClientProvider.createClientBuilder().connectionPool(connections).addInterceptor(sendOnce).build()
      }
    }
  )
}

private val sendOnce = Interceptor { chain ->
  val request = chain.request()
  val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
  chain.proceed(once ?: request)
}

private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
