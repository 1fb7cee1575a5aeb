/** A file on the device that the person picked. */
export interface LocalFile {
  /** Where the platform reads it. */
  uri: string;
  name: string;
  /** Its MIME type; the uploader finds one where it is missing. */
  type?: string;
  /** In pixels; pictures and videos only. */
  width?: number;
  height?: number;
  /** The content, where it lies in memory already. */
  blob?: Blob;
}
