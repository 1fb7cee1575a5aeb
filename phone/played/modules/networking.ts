import { announcing, doNothing, type Player, withConstants } from "../Player";
import { readFile } from "../files";
import { request } from "../request";

interface Body {
  string?: string;
  uri?: string;
}

/** `XMLHttpRequest`, with which files are uploaded. */
export const networking: Player = (app) => {
  async function send(method: string, url: string, id: number, headers: [string, string][], content: Body) {
    const body = content.uri
      ? await app.clock.later(() => readFile(app.device, content.uri ?? ""))
      : content.string;
    const response = await request(app, url, { method, headers, body });
    if (body) app.emit("didSendNetworkData", [id, body.length, body.length]);
    app.emit("didReceiveNetworkResponse", [id, response.status, Object.fromEntries(response.headers), url]);
    app.emit("didReceiveNetworkData", [id, String(response.body)]);
  }
  return {
    modules: {
      Networking: {
        ...announcing,
        sendRequest(...values: Parameters<typeof send>) {
          const end = (error: string | null) =>
            app.emit("didCompleteNetworkResponse", [values[2], error, false]);
          send(...values).then(
            () => end(null),
            (error: Error) => end(error.message),
          );
        },
        abortRequest: doNothing,
      },
      BlobModule: {
        ...withConstants({ BLOB_URI_SCHEME: "content", BLOB_URI_HOST: "blobs" }),
        addNetworkingHandler: doNothing,
        addWebSocketHandler: doNothing,
        removeWebSocketHandler: doNothing,
        createFromParts: doNothing,
        release: doNothing,
      },
      FileReaderModule: {},
    },
  };
};
