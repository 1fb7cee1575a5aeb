import type { ComponentType } from "react";

/** The address of a family is `/?family=Basics`. */
export const families: Record<string, () => Promise<ComponentType>> = {
  Attachments: async () => (await import("#/ui/gallery/AttachmentsGallery")).AttachmentsGallery,
  Basics: async () => (await import("#/ui/gallery/BasicsGallery")).BasicsGallery,
  Icons: async () => (await import("#/ui/gallery/IconsGallery")).IconsGallery,
  Inputs: async () => (await import("#/ui/gallery/InputsGallery")).InputsGallery,
  Sheets: async () => (await import("#/ui/gallery/SheetsGallery")).SheetsGallery,
};
