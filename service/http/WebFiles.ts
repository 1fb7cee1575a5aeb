import { readFile, stat } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, resolve, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import { HttpError } from "./HttpError";

const types: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".otf": "font/otf",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".txt": "text/plain; charset=utf-8",
  ".wasm": "application/wasm",
  ".webp": "image/webp",
  ".woff": "font/woff",
  ".woff2": "font/woff2",
};

const compressed = /text|javascript|json|svg|ttf|otf|wasm|icon/;
/** The bundler writes a hash of the content into these names: nobody has to ask for one twice. */
const hashed = /^\/assets\/.+-[\w-]{8}\.\w+$/;

const encoders = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 7 } }),
  gzip: promisify(gzip),
};

interface WebFile {
  content: Buffer;
  type: string;
  tag: string;
  encoded: Partial<Record<keyof typeof encoders, Promise<Buffer>>>;
}

/** The built web app. Each file is read and compressed once, until a new build replaces it. */
export class WebFiles {
  readonly #root: string;
  readonly #files = new Map<string, WebFile>();

  constructor(root: string) {
    this.#root = resolve(root);
  }

  async send(pathname: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (request.method !== "GET" && request.method !== "HEAD")
      throw new HttpError(405, "This can only be read.");
    const file = (await this.#read(pathname)) ?? (await this.#page(pathname));
    if (!file) throw new HttpError(404, "There is nothing here.");

    response.setHeader("etag", file.tag);
    response.setHeader("vary", "accept-encoding");
    response.setHeader(
      "cache-control",
      hashed.test(pathname) ? "public, max-age=31536000, immutable" : "no-cache",
    );
    if (request.headers["if-none-match"] === file.tag) {
      response.writeHead(304).end();
      return;
    }
    const accepted = String(request.headers["accept-encoding"] ?? "");
    const encoding = (["br", "gzip"] as const).find((name) => accepted.includes(name));
    const isCompressed = encoding && compressed.test(file.type) && file.content.length > 1000;
    if (isCompressed) response.setHeader("content-encoding", encoding);
    const content = isCompressed
      ? await (file.encoded[encoding] ??= encoders[encoding](file.content))
      : file.content;
    response.writeHead(200, { "content-type": file.type, "content-length": content.length });
    response.end(request.method === "HEAD" ? undefined : content);
  }

  /** Any other address is one of the app's own, unless it names a file that the build lacks. */
  #page(pathname: string): Promise<WebFile | null> | null {
    return pathname.startsWith("/assets/") ? null : this.#read("/index.html");
  }

  async #read(pathname: string): Promise<WebFile | null> {
    const path = join(this.#root, decode(pathname));
    if (!path.startsWith(this.#root + sep)) return null;
    const found = await stat(path).catch(() => null);
    if (!found?.isFile()) return null;
    const tag = `"${found.size.toString(36)}-${found.mtimeMs.toString(36)}"`;
    const known = this.#files.get(path);
    if (known?.tag === tag) return known;
    const content = await readFile(path);
    const type = types[extname(path)] ?? "application/octet-stream";
    const file: WebFile = { content, type, tag, encoded: {} };
    this.#files.set(path, file);
    return file;
  }
}

function decode(pathname: string): string {
  try {
    return decodeURIComponent(pathname);
  } catch {
    throw new HttpError(400, "This address can't be read.");
  }
}
