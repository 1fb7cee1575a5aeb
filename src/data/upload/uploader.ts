import { getEndpoints } from "#/config/endpoints";
import { HTTPError } from "#/data/rest/HTTPError";
import type { LocalFile } from "#/data/upload/LocalFile";
import { extractHeicMime } from "#/data/upload/mimeTypes";
import { noteOwnCopy } from "#/data/upload/ownCopies";
import { putFile } from "#/data/upload/putFile";
import type { UploadResult } from "#/data/upload/UploadResult";
import { logger } from "#/outside/logger";
import { getFileContent } from "#/platform/files/fileContent";
import { fetchInTime } from "#/platform/network/fetchInTime";

/** Shown until an upload starts. */
export const UPLOAD_NOT_STARTED = -1;

type UploadStep = "SIGNING" | "UPLOADING" | "COMPLETING";
export type OnProgress = (percentage: number, step: UploadStep, file: LocalFile) => void;

export interface UploadHandle {
  /** The upload then neither completes nor fails. */
  cancelRequest: () => void;
  response: Promise<UploadResult>;
}

/** Fails where the service can't be reached; any later failure comes through the handle. */
type Uploader = (file: LocalFile, onProgress?: OnProgress) => Promise<UploadHandle>;

/** Where the service lets one file be sent. Whoever knows the address may send it, so no report carries it. */
interface SignedUpload {
  signedUrl: string;
  fileKey: string;
  /** Under the API's root. */
  publicUrl: string;
  headers?: Record<string, string>;
}

/** What file stores take as a name. Letters lose only their accents. */
const cleanFileName = (name: string): string =>
  name
    .normalize("NFKD")
    .replace(/[^\w.-]+/g, "")
    .replace(/-{2,}/g, "-");

function parseSignedUpload(body: string): SignedUpload | null {
  try {
    return JSON.parse(body);
  } catch {
    return null;
  }
}

/** Whether the file came in fits and starts, or after its address had run out. File stores answer as if they refused it. */
const isTooSlow = (answer: string): boolean => /RequestTimeout|expired/.test(answer);

const secondsSince = (start: number, end = Date.now()) => (end - start) / 1000;

const makeUploader = (root: string): Uploader =>
  async function upload(file, onProgress, isSecond = false): Promise<UploadHandle> {
    const fileName = cleanFileName(file.name);
    const mimeType = file.type || extractHeicMime(fileName) || "application/octet-stream";
    const start = Date.now();

    onProgress?.(0, "SIGNING", file);
    const answer = await fetchInTime(
      `${root}s3/sign?objectName=${fileName}&contentType=${encodeURIComponent(mimeType)}`,
    );
    const body = await answer.text();
    const signed = answer.status === 200 ? parseSignedUpload(body) : null;
    if (!signed) {
      const { status } = answer;
      logger.error("Unable to get signed upload url", { fileName, type: mimeType, body, status });
      const reason = status === 403 ? "Unable to upload file, invalid filename." : "Unable to upload file.";
      return {
        cancelRequest: () => {},
        response: Promise.reject(new HTTPError("", { status, statusText: reason })),
      };
    }

    const content = file.blob ?? (await getFileContent(file.uri));
    const startOfTransfer = Date.now();
    onProgress?.(10, "UPLOADING", file);
    const { response, abort } = putFile({
      url: signed.signedUrl,
      headers: { "X-Amz-ACL": "public-read", "Content-Type": mimeType, ...signed.headers },
      content,
      onProgress: (share) => {
        const percentage = Math.round(share * 90) + 10;
        onProgress?.(percentage, percentage < 100 ? "UPLOADING" : "COMPLETING", file);
      },
    });

    let second: Promise<UploadHandle> | undefined;
    const finish = async (): Promise<UploadResult> => {
      const transfer = await response;
      // Devices send only a few files at a time: on a slow line, the address has run out before the turn of the others.
      if (transfer.status === 403 && !isSecond) {
        second = upload(file, onProgress, true);
        return (await second).response;
      }
      if (transfer.status !== 200) {
        logger.error("Unable to upload file", {
          ...transfer,
          duration: secondsSince(start),
          durationSigning: secondsSince(start, startOfTransfer),
          durationUpload: secondsSince(startOfTransfer),
        });
        const status = isTooSlow(transfer.body) ? 408 : transfer.status;
        throw new HTTPError("", { status, statusText: "Unable to upload file" });
      }
      noteOwnCopy(signed.fileKey, file.uri);
      return {
        fileId: signed.fileKey,
        fileName,
        mimeType,
        originalUrl: root + signed.publicUrl.replace(/^\//, ""),
        ...(file.blob && { fromBlob: true }),
      };
    };
    const cancelRequest = () => {
      abort();
      second?.then((handle) => handle.cancelRequest()).catch(() => {});
    };
    return { cancelRequest, response: finish() };
  };

let uploader: Uploader;

/** Makes the uploader, at start-up and anew after a change of the server. */
export function initUploadFile(): void {
  uploader = makeUploader(getEndpoints().http);
}

export const getUploader = (): Uploader => uploader;

initUploadFile();
