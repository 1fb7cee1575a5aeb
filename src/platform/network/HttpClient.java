package com.pellam.zelmorant;

import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.net.Inet6Address;
import java.net.InetAddress;
import java.net.UnknownHostException;
import java.util.ArrayList;
import java.util.Comparator;
import java.util.List;
import java.util.concurrent.TimeUnit;
import okhttp3.Dns;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.Buffer;
import okio.BufferedSink;
import okio.ByteString;

/**
 * What React Native's client does otherwise than by itself: it sends each change only once, tries IPv4 first, and gives up
 * connections that have died.
 */
final class HttpClient {
  private static final ByteString CHANGE = ByteString.encodeUtf8("mutation ");

  private HttpClient() {}

  /** Before React Native makes its first request. */
  static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .addInterceptor(chain -> chain.proceed(withOneAttempt(chain.request())))
                .dns(HttpClient::findAddresses)
                // All requests share one connection. A crowded network can drop it without a word, and every save would
                // then fail for a quarter of an hour.
                .pingInterval(30, TimeUnit.SECONDS)
                .build());
  }

  /** Addresses are tried in turn, without a limit: on Wi-Fi whose IPv6 hangs, no request would come to the others. */
  private static List<InetAddress> findAddresses(String host) throws UnknownHostException {
    List<InetAddress> addresses = new ArrayList<>(Dns.SYSTEM.lookup(host));
    addresses.sort(Comparator.comparing(address -> address instanceof Inet6Address));
    return addresses;
  }

  /**
   * Where a connection breaks, as on the way out of the Wi-Fi, Android's HTTP library sends the request again by itself. The
   * service may have done by then what it asks for: a work order would be there twice, and nobody would know of a failure.
   * So a change leaves only once, and without an answer it fails. What is only asked for is sent again, as before.
   */
  private static Request withOneAttempt(Request request) throws IOException {
    RequestBody body = request.body();
    MediaType type = body == null ? null : body.contentType();
    if (type == null || !type.subtype().equals("json")) return request;
    Buffer buffer = new Buffer();
    body.writeTo(buffer);
    // A picked file can be read only once: what may leave again is sent from here, too.
    ByteString content = buffer.readByteString();
    RequestBody copy =
        new RequestBody() {
          @Override
          public MediaType contentType() {
            return type;
          }

          @Override
          public long contentLength() {
            return content.size();
          }

          @Override
          public void writeTo(BufferedSink sink) throws IOException {
            sink.write(content);
          }

          @Override
          public boolean isOneShot() {
            return content.indexOf(CHANGE) >= 0;
          }
        };
    return request.newBuilder().method(request.method(), copy).build();
  }
}
