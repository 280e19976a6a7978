const { CodeGenerator, withAppDelegate, withMainApplication } = require('expo/config-plugins')

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider'

// When a kept connection breaks, Android's client repeats a request by itself, unless its body can be sent only once. So
// whatever isn't a read gets such a body, even a DELETE that has nothing to say.
// A firewall may forget a connection while the phone sleeps, and then each request on it fails. The pings find that out
// within two intervals, which is just less than a request's time-out. A shorter interval would end more of the requests
// that are still answered after a tunnel or a lift. They queue behind what is being sent, and on a slow line half a
// megabyte of scans would take longer than that: so little of it waits in the socket at a time.
const android = `\
    ${provider}.setOkHttpClientFactory {
      ${provider}.createClientBuilder()
        .pingInterval(14, java.util.concurrent.TimeUnit.SECONDS)
        .addNetworkInterceptor { chain ->
          chain.connection()?.socket()?.sendBufferSize = 64 * 1024
          chain.proceed(chain.request())
        }
        .addInterceptor { chain ->
          val request = chain.request()
          val isRead = request.method == "GET" || request.method == "HEAD"
          val body = request.body
          val sentOnce = object : okhttp3.RequestBody() {
            override fun contentType() = body?.contentType()
            override fun contentLength() = body?.contentLength() ?: 0L
            override fun writeTo(sink: okio.BufferedSink) { body?.writeTo(sink) }
            override fun isOneShot() = true
          }
          chain.proceed(request.newBuilder().method(request.method, if (isRead) null else sentOnce).build())
        }
        .build()
    }`

const ios = '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)'

/** Throws when the template no longer has such a line. */
const insertAfter = (anchor, newSrc) => config => {
  const place = { src: config.modResults.contents, tag: 'http-client', anchor, offset: 1, comment: '    //' }
  config.modResults.contents = CodeGenerator.mergeContents({ ...place, newSrc }).contents
  return config
}

/**
 * No order is sent twice without the application knowing, and no reply of the bank's, balances and movements included,
 * is kept on disk: Android's client is built without a cache, and iOS's cache has no room.
 */
module.exports = config =>
  withAppDelegate(
    withMainApplication(config, insertAfter(/super\.onCreate\(\)/, android)),
    insertAfter(/^ *\) -> Bool \{/, ios),
  )
