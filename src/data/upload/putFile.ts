interface Transfer {
  /** 0 where no answer came. */
  status: number;
  body: string;
  /** In bytes, as far as known. */
  uploaded?: number;
  totalToUpload?: number;
}

interface Options {
  url: string;
  headers: Record<string, string>;
  content: XMLHttpRequestBodyInit;
  onProgress: (share: number) => void;
}

/**
 * In milliseconds. On a dead connection phones would wait for ever, and the file's form with them. But they take whole
 * photos into their buffers at once: on a slow line, minutes pass from there without a sign of progress.
 */
const LONGEST_PAUSE = 5 * 60_000;

/** When any file has last moved. Devices send only a few at a time, and the others wait for these. */
let lastMove = 0;

/** Sends a file to an address. Not `fetch`, which tells no progress. An aborted transfer never settles. */
export function putFile({ url, headers, content, onProgress }: Options) {
  const request = new XMLHttpRequest();
  let pause: ReturnType<typeof setTimeout>;
  const abort = () => {
    clearTimeout(pause);
    request.abort();
  };
  const response = new Promise<Transfer>((resolve) => {
    let progress: Pick<Transfer, "uploaded" | "totalToUpload"> = {};
    const end = () => {
      clearTimeout(pause);
      resolve({ status: request.status, body: request.responseText, ...progress });
    };
    const giveUp = () => {
      end();
      request.abort();
    };
    const watch = () => {
      const rest = lastMove + LONGEST_PAUSE - performance.now();
      if (rest > 0) pause = setTimeout(watch, rest);
      else giveUp();
    };
    request.addEventListener("load", end);
    request.addEventListener("error", end);
    request.addEventListener("timeout", end);
    request.upload.addEventListener("progress", ({ lengthComputable, loaded, total }) => {
      lastMove = performance.now();
      if (!lengthComputable || total === 0) return;
      progress = { uploaded: loaded, totalToUpload: total };
      onProgress(loaded / total);
    });
    request.open("PUT", url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(content);
    lastMove = performance.now();
    watch();
  });
  return { response, abort };
}
