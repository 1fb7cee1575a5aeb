/** In capitals: "PDF" for "report.pdf". undefined for names like "photo" and ".env". */
export const getFileExtension = (fileName: string | null | undefined): string | undefined =>
  /.\.(\w+)$/.exec(fileName?.toUpperCase() ?? "")?.[1];
