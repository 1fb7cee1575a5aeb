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

/** Sends a file to an address. Not `fetch`, which tells no progress. An aborted transfer never settles. */
export function putFile({ url, headers, content, onProgress }: Options) {
  const request = new XMLHttpRequest();
  const response = new Promise<Transfer>((resolve) => {
    let progress: Pick<Transfer, "uploaded" | "totalToUpload"> = {};
    const end = () => resolve({ status: request.status, body: request.responseText, ...progress });
    request.addEventListener("load", end);
    request.addEventListener("error", end);
    request.addEventListener("timeout", end);
    request.upload.addEventListener("progress", ({ lengthComputable, loaded, total }) => {
      if (!lengthComputable || total === 0) return;
      progress = { uploaded: loaded, totalToUpload: total };
      onProgress(loaded / total);
    });
    request.open("PUT", url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(content);
  });
  return { response, abort: () => request.abort() };
}
