/*
 * Maps the name of a family to a function that loads its page. Each dynamic import runs only when
 * its function is called, so opening one family doesn't load the modules of the others. The
 * module's named export is then picked out, as the gallery files have no default export to rely
 * on.
 */
import type { ComponentType } from "react";

/** The pages of the gallery. The address of the first is `/?family=AttachmentForm`. */
export const families: Record<string, () => Promise<ComponentType>> = {
  // The key is the name used in the address, so renaming it changes the page's address. A name
  // without an entry yields undefined at run time, although the type admits any string.
  AttachmentForm: async () => (await import("#/ui/gallery/AttachmentFormGallery")).AttachmentFormGallery,
  Attachments: async () => (await import("#/ui/gallery/AttachmentsGallery")).AttachmentsGallery,
  Basics: async () => (await import("#/ui/gallery/BasicsGallery")).BasicsGallery,
  Icons: async () => (await import("#/ui/gallery/IconsGallery")).IconsGallery,
  Illustrations: async () => (await import("#/ui/gallery/IllustrationsGallery")).IllustrationsGallery,
  Lists: async () => (await import("#/ui/gallery/ListsGallery")).ListsGallery,
  LongList: async () => (await import("#/ui/gallery/LongListGallery")).LongListGallery,
  Controls: async () => (await import("#/ui/gallery/ControlsGallery")).ControlsGallery,
  Details: async () => (await import("#/ui/gallery/DetailsGallery")).DetailsGallery,
  Fields: async () => (await import("#/ui/gallery/FieldsGallery")).FieldsGallery,
  Inputs: async () => (await import("#/ui/gallery/InputsGallery")).InputsGallery,
  PhoneNumbers: async () => (await import("#/ui/gallery/PhoneNumbersGallery")).PhoneNumbersGallery,
  Pictures: async () => (await import("#/ui/gallery/PicturesGallery")).PicturesGallery,
  Sheets: async () => (await import("#/ui/gallery/SheetsGallery")).SheetsGallery,
  Pickers: async () => (await import("#/ui/gallery/PickersGallery")).PickersGallery,
  Query: async () => (await import("#/ui/gallery/QueryGallery")).QueryGallery,
};
