import { readdirSync, readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { join } from "node:path";
import { newToken } from "../Sessions";
import type { StoredFile, World } from "../World";
import { makePdf } from "../files/makePdf";
import { HttpError } from "./HttpError";
import { meetFault } from "./meetFault";
import { originOf, readBody, sendJson } from "./messages";

const UPLOAD_LIMIT = 200_000_000;
/** A browser would run these as pages of the service's own address. */
const active = /html|xml|javascript|svg/i;

/** Gives an address to which one file may be sent, without any token. */
export function signUpload(world: World, url: URL, request: IncomingMessage, response: ServerResponse): void {
  const fileName = url.searchParams.get("objectName") ?? "";
  if (!/^[\w.-]+$/.test(fileName)) throw new HttpError(403, "This file name is not allowed.");
  const fileKey = `${newToken()}-${fileName}`;
  const mimeType = url.searchParams.get("contentType") || "application/octet-stream";
  world.files.set(fileKey, { fileName, mimeType, content: null });
  sendJson(response, {
    signedUrl: `${originOf(request)}/api/uploads/${fileKey}`,
    fileKey,
    publicUrl: `/files/${fileKey}`,
    headers: {},
  });
}

export async function storeUpload(
  world: World,
  fileKey: string,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const file = world.files.get(fileKey);
  if (request.method !== "PUT" || !file || file.content)
    throw new HttpError(403, "This upload is not signed.");
  const content = await readBody(request, UPLOAD_LIMIT);
  if (!(await meetFault(world, "upload", request))) return;
  world.files.set(fileKey, { ...file, content });
  const { fileName, mimeType } = file;
  world.received.note("uploads", { fileId: fileKey, fileName, mimeType, size: content.length });
  response.writeHead(200, { "content-length": 0 }).end();
}

/** The files of the sample data are made when somebody opens one. */
function findFile(world: World, fileKey: string): StoredFile | undefined {
  const fileName = /^sample-([\w-]+\.pdf)$/.exec(fileKey)?.[1];
  if (!fileName) return world.files.get(fileKey);
  return { fileName, mimeType: "application/pdf", content: makePdf([fileName, "", "This is a sample."]) };
}

export function sendFile(world: World, fileKey: string, response: ServerResponse): void {
  const file = findFile(world, fileKey);
  if (!file?.content) throw new HttpError(404, "There is no such file.");
  response.writeHead(200, {
    "content-type": file.mimeType,
    "content-length": file.content.length,
    "cache-control": "public, max-age=86400, immutable",
    "x-content-type-options": "nosniff",
    ...(active.test(file.mimeType) && { "content-disposition": "attachment" }),
  });
  response.end(file.content);
}

const FOLDER = join(import.meta.dirname, "../files/pictures");
const pictures = new Set(readdirSync(FOLDER));

/** In their full size, whichever is asked for: resizing them would take a native library. */
export function sendPicture(world: World, fileId: string, response: ServerResponse): void {
  if (world.files.has(fileId)) return sendFile(world, fileId, response);
  const name = `${fileId}.jpg`;
  if (!pictures.has(name)) throw new HttpError(404, "There is no such picture.");
  const content = readFileSync(join(FOLDER, name));
  response.writeHead(200, {
    "content-type": "image/jpeg",
    "content-length": content.length,
    "cache-control": "public, max-age=86400",
  });
  response.end(content);
}
