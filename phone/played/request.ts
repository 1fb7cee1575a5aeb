import type { App } from "./App";

export interface Outgoing {
  method?: string;
  headers?: [string, string][];
  body?: Uint8Array | string | null;
}

export interface Incoming {
  url: string;
  status: number;
  headers: [string, string][];
  body: Buffer;
}

/** A request as Android sends it. An app that has ended gets no answer. */
export async function request(app: App, url: string, outgoing: Outgoing = {}): Promise<Incoming> {
  const { method, headers = [], body } = outgoing;
  app.underWay += 1;
  try {
    for (const [name, value] of headers) {
      if (/[^\t\x20-\x7e]/.test(value)) app.device.faults.add(`Android refuses the header ${name}: ${value}`);
    }
    const sent = { method, headers, body: body?.length ? Buffer.from(body) : undefined };
    const response = await fetch(app.device.resolve(url), sent).catch(() => {
      throw new Error("java.net.SocketException: Connection reset");
    });
    const content = Buffer.from(await response.arrayBuffer());
    return { url, status: response.status, headers: [...response.headers], body: content };
  } finally {
    await app.clock.later(() => (app.underWay -= 1));
  }
}
