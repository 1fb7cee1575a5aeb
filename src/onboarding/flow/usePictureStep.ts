import { useState } from "react";
import type { UploadResult } from "#/data/upload/UploadResult";

/** The picture that an onboarding step asks for. `input` holds the props of its field. */
export function usePictureStep(initial: string | null | undefined) {
  const [chosen, setChosen] = useState<string>();
  const [isUploading, setUploading] = useState(false);
  const imageSrc = chosen ?? initial ?? "";

  return {
    imageSrc,
    isUploading,
    input: {
      src: imageSrc,
      size: 96,
      color: "blue",
      padding: false,
      onChange: ({ resizableUrl }: UploadResult) => setChosen(resizableUrl ?? undefined),
      onUploadingChange: setUploading,
    } as const,
  };
}
