import { WebSocket } from "ws";
import { announcing, type Player } from "../Player";

/** A connection that was cut, not closed. */
const BROKEN = 1006;

export const webSockets: Player = (app) => {
  const sockets = new Map<number, WebSocket>();
  const cutAll = () => sockets.forEach((socket) => socket.terminate());
  app.life.addEventListener("offline", cutAll);
  app.life.addEventListener("end", cutAll);

  function connect(url: string, protocols: string[] | null, id: number) {
    const socket = new WebSocket(app.device.resolve(url), protocols ?? []);
    sockets.set(id, socket);
    socket.on("open", () => app.emit("websocketOpen", { id, protocol: socket.protocol }));
    socket.on("message", (data) => app.emit("websocketMessage", { id, type: "text", data: String(data) }));
    // "close" follows.
    socket.on("error", () => {});
    socket.on("close", (code, reason) =>
      code === BROKEN
        ? app.emit("websocketFailed", { id, message: null })
        : app.emit("websocketClosed", { id, code, reason: String(reason) }),
    );
  }

  return {
    modules: {
      WebSocketModule: {
        ...announcing,
        connect(url: string, protocols: string[] | null, _options: object, id: number) {
          // The bundle for development calls for Metro, and would complain of a refusal.
          if (new URL(url).hostname === "localhost") return;
          app.clock
            .later(() => connect(url, protocols, id))
            .catch(({ message }: Error) => app.emit("websocketFailed", { id, message }));
        },
        send: (data: string, id: number) => sockets.get(id)?.send(data),
        close(code: number, reason: string, id: number) {
          const socket = sockets.get(id);
          // Android ignores it while the socket connects.
          if (socket?.readyState === WebSocket.OPEN) socket.close(code, reason);
        },
      },
    },
  };
};
