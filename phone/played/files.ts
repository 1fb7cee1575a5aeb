import type { Device } from "./Device";

export const DOCUMENTS = "/data/user/0/app/files";
export const CACHE = "/data/user/0/app/cache";

export const toPath = (uri: string): string =>
  decodeURIComponent(uri.replace(/^file:\/*/, "/")).replace(/\/+$/, "");

export const toUri = (path: string): string => `file://${path.split("/").map(encodeURIComponent).join("/")}`;

export const getFolder = (path: string): string => path.slice(0, path.lastIndexOf("/"));

export function readFile({ files }: Device, uri: string): Buffer {
  const content = files.get(toPath(uri));
  if (!content) throw new Error(`java.io.FileNotFoundException: ${uri}`);
  return content;
}

/** With null, makes a folder. The folder above must be there. */
export function writeFile({ files }: Device, path: string, content: Buffer | null): void {
  if (files.get(getFolder(path)) !== null) throw new Error(`No such file or directory: ${path}`);
  files.set(path, content);
}
