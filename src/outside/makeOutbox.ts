import { onAppStateChange } from "#/platform/device/appState";
import { fetchInTime } from "#/platform/network/fetchInTime";

const CAPACITY = 500;
const RETRY_DELAY = 30_000;
/** The most characters that a browser still sends while it closes the page. */
const KEEP_ALIVE_LIMIT = 60_000;

interface Settings<Item> {
  url: string;
  /** The body of one request. */
  makeBody: (items: Item[]) => object;
  /** How many items one request takes. */
  batch: number;
  /** The longest that an item waits for others, in milliseconds. */
  delay: number;
  /** Once so many items wait, they leave without further delay. */
  flushAt: number;
}

interface Outbox<Item> {
  add: (item: Item) => void;
  /** Resolves when everything has left or a request has failed. */
  flush: () => Promise<void>;
}

/**
 * Sends items to an outside service, in order, soon after they came. Without a connection they wait for a later
 * attempt; when too many wait, the oldest are dropped.
 */
export function makeOutbox<Item>({ url, makeBody, batch, delay, flushAt }: Settings<Item>): Outbox<Item> {
  let waiting: Item[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> | undefined;

  /** False where another attempt may succeed. */
  async function send(items: Item[]): Promise<boolean> {
    const body = JSON.stringify(makeBody(items));
    try {
      const { ok, status } = await fetchInTime(url, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body,
        keepalive: body.length < KEEP_ALIVE_LIMIT,
      });
      return ok || (status < 500 && status !== 429);
    } catch {
      return false;
    }
  }

  async function sendAll() {
    let isSent = true;
    while (isSent && waiting.length > 0) {
      const items = waiting.slice(0, batch);
      isSent = await send(items);
      if (isSent) waiting = waiting.filter((item) => !items.includes(item));
    }
    sending = undefined;
    if (!isSent) flushIn(RETRY_DELAY);
  }

  function flushIn(milliseconds: number) {
    timer ??= setTimeout(() => void flush(), milliseconds);
  }

  async function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (waiting.length > 0) await (sending ??= sendAll());
  }

  onAppStateChange((state) => {
    if (state !== "active") void flush();
  });

  return {
    add(item) {
      waiting = [...waiting, item].slice(-CAPACITY);
      if (waiting.length >= flushAt) void flush();
      else flushIn(delay);
    },
    flush,
  };
}
