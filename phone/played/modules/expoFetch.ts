import { SharedObject } from "../expoClasses";
import type { Player } from "../Player";
import { type Incoming, type Outgoing, request } from "../request";

class NativeResponse extends SharedObject {
  incoming: Incoming = { url: "", status: 0, headers: [], body: Buffer.of() };

  // The library's own class overrides some of these, so they can't be fields.
  get url() {
    return this.incoming.url;
  }
  get status() {
    return this.incoming.status;
  }
  get _rawHeaders() {
    return this.incoming.headers;
  }
  async text() {
    return String(this.incoming.body);
  }
  async arrayBuffer() {
    return Uint8Array.from(this.incoming.body).buffer;
  }
  async startStreaming() {
    return Uint8Array.from(this.incoming.body);
  }
  cancelStreaming() {}
}

/** The app's `fetch`. */
export const expoFetch: Player = (app) => {
  class NativeRequest extends SharedObject {
    #reject: ((error: Error) => void) | undefined;

    constructor(private readonly response: NativeResponse) {
      super();
    }

    async start(url: string, { method, headers }: Outgoing, body: Uint8Array | null) {
      this.response.incoming = await new Promise((resolve, reject) => {
        this.#reject = reject;
        request(app, url, { method, headers, body }).then(resolve, reject);
      });
    }

    cancel() {
      this.#reject?.(new Error("Fetch request has been canceled"));
    }
  }
  return { expoModules: { ExpoFetchModule: { NativeRequest, NativeResponse } } };
};
