import type { ReactNode } from "react";
import type { ITeam, IVendor } from "#/data/schema.generated";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type {
  FileOfEntity,
  PickedAsset,
  PickedTeam,
  PickedUser,
  PickedVendor,
} from "#/layouts/props/entities";

/** The kit's own screens: lists of what belongs to an entity, choices, pictures. */
export interface DetailsScreenProps {
  "screens.details.assets": { assets: PickedAsset[] };
  "screens.details.assignees": {
    users?: Omit<PickedUser, "__typename">[];
    teams?: (Omit<PickedTeam, "__typename"> & Pick<ITeam, "canSeeDetails">)[];
    /** No heading where all are of one kind. */
    hideHeadersIfSingle?: boolean;
  };
  "screens.details.fileattachments": { attachments: FileOfEntity[] };
  "screens.details.vendors": { vendors: (PickedVendor & Pick<IVendor, "archivedAt">)[] };
  "screens.types.list": {
    title: string;
    types: { id: number; label: string }[];
    decorateItemText?: (label: string) => ReactNode;
  };
  "screens.radiooptions.picker": {
    options: { id: number; value: string }[];
    pickedIndex?: number;
    onPick: (value: string) => void;
    backButton?: string;
  };
  "screens.customfieldoptions.select": {
    options: string[];
    selectedOption?: string | null;
    label: string;
    onChange: (option: string) => void;
  };
  "modals.imageviewer": { imageUrls: string | string[]; startIndex: number };
  "modals.imageannotator": {
    clientAttachments: ClientAttachment[];
    allowToTakeExtraPhotos?: boolean;
    /** When the person has left it for good, after `onDone` too. */
    onDismiss?: () => void;
    onDone: (clientAttachments: ClientAttachment[]) => void;
  };
}
