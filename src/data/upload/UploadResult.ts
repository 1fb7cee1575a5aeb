/** A stored file, as forms hold it and mutations send it. Files of the service may lack any of the texts. */
export interface UploadResult {
  /** The key in the file store; "file-" and the attachment's id for a file that the service held before. */
  fileId: string;
  fileName: string | null;
  mimeType: string | null;
  originalUrl: string | null;
  /** The attachment's id, where the service held the file before. */
  id?: number;
  fromBlob?: boolean;
  /** Pictures only. */
  resizableUrl?: string | null;
  width?: number;
  height?: number;
}
