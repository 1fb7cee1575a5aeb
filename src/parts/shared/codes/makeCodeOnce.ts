interface Draft {
  barcode?: string;
  generateNewBarcode?: boolean;
}

/**
 * The draft of an edit, which asks for no new code if one has come since the person did: a colleague's, whose label may
 * stick on the machine by now, or the new one itself, though its answer was lost.
 */
export const makeCodeOnce = <Form extends Draft>(draft: Form, base?: Draft, code?: string | null): Form =>
  draft.generateNewBarcode && code && code !== base?.barcode
    ? { ...draft, barcode: undefined, generateNewBarcode: undefined }
    : draft;
