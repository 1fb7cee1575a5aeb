/** A stored file, as forms hold it and mutations send it. */
export interface UploadResult {
  /** The key in the file store; "file-" and the attachment's id for a file that the service held before. */
  fileId: string;
  fileName: string;
  mimeType: string;
  originalUrl: string;
  /** The attachment's id, where the service held the file before. */
  id?: number;
  fromBlob?: boolean;
  /** Pictures only. */
  resizableUrl?: string;
  width?: number;
  height?: number;
}
