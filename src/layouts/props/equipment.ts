import type { ReactNode } from "react";
import type { IMeasurementType } from "#/data/schema.generated";
import type { AssetFormValues } from "#/data/store/assetForm";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import type { PartFormValues } from "#/data/store/partForm";
import type {
  NamedEntity,
  PickedAsset,
  PickedAssetType,
  PickedLocation,
  PickedMeter,
  PickedPart,
  PickedPartType,
  PickerProps,
} from "#/layouts/props/entities";

interface OfAsset {
  assetId: number;
}

interface OfLocation {
  locationId: number;
}

interface OfMeter {
  meterId: number;
}

interface ListPickerProps<Picked> extends PickerProps<Picked> {
  /** In place of `pickedValues`: looked up among what the picker loads. */
  pickedIds?: number[];
  singleOnly?: boolean;
  hasAllOption?: boolean;
  hasNoneOption?: boolean;
  hideCreateButton?: boolean;
}

interface TreePickerProps<Picked> extends ListPickerProps<Picked> {
  /** The screen to return to when the pick is submitted. */
  backToComponentId: string;
  /** Without the entities that lie in others. */
  noChildren?: boolean;
  /** Hears every change of the picks: the picker below shows them too. */
  onUpdateParentState?: (picked: Picked[]) => void;
  title?: string;
}

export interface NewAssetDefaults {
  name?: string;
  barcode?: string;
  /** The values of the asset that is copied. */
  asset?: Partial<AssetFormValues>;
}

export interface EquipmentScreenProps {
  "screens.asset.create": {
    onDone?: (asset: PickedAsset) => void;
    defaultData?: NewAssetDefaults;
    /** For a copy: it is gone on with where it was begun. */
    formId?: string;
  };
  "screens.asset.edit": OfAsset;
  "screens.asset.details": OfAsset;
  "screens.asset.details.meters": OfAsset;
  "screens.asset.details.parts": OfAsset;
  "screens.asset.details.children": OfAsset;
  "screens.asset.picker": TreePickerProps<PickedAsset> & {
    disableScanBarcode?: boolean;
    /** Its assets are listed first. */
    prioritizeLocation?: NamedEntity | null;
    /** Lists what belongs to this asset only. */
    parentAssetId?: number;
    omitCurrentAssetId?: number;
  };
  "screens.asset.type.picker": PickerProps<PickedAssetType>;

  "screens.location.create": {
    onDone?: (location: PickedLocation) => void;
    defaultName?: string;
  };
  "screens.location.edit": OfLocation;
  "screens.location.details": OfLocation;
  "screens.location.details.assets": OfLocation;
  "screens.location.details.meters": OfLocation;
  "screens.location.details.parts": OfLocation;
  "screens.location.details.children": OfLocation;
  "screens.location.picker": TreePickerProps<PickedLocation> & {
    parentLocationId?: number;
    omitCurrentLocationId?: number;
  };

  "screens.parts": object;
  "screens.part.create": {
    onDone?: (part: PickedPart) => void;
    defaultData?: Partial<PartFormValues>;
    /** For a copy: it is gone on with where it was begun. */
    formId?: string;
  };
  "screens.part.edit": { partId: number };
  "screens.part.details": { partId: number };
  "screens.part.picker": ListPickerProps<PickedPart> & {
    canScanBarcode?: boolean;
    /** Its parts are listed first. */
    selectedAssetId?: number | null;
  };
  "screens.part.type.picker": PickerProps<PickedPartType> & {
    decorateItemText?: (label: string) => ReactNode;
  };

  "screens.meters": object;
  "screens.meter.create": { onDone?: (meter: PickedMeter) => void };
  "screens.meter.edit": OfMeter;
  "screens.meter.details": OfMeter;
  "screens.meter.reading.details": { meterReadingId: number };
  "screens.meter.picker": PickerProps<PickedMeter> & {
    /** Their meters are listed first. */
    selectedEntityIds?: { assetId?: number | null; locationId?: number | null };
    types?: IMeasurementType[];
    singleOnly?: boolean;
  };
  "screens.meter.triggers": OfMeter;
  "screens.meter.trigger.create": OfMeter;
  "screens.meter.trigger.edit": OfMeter & {
    meterTriggerId: number;
    /** What could not be saved when the trigger was created. */
    missing?: Partial<MeterTriggerForm>;
  };
  "screens.meter.unitSelect": { selectedUnit?: string | null; onChange: (unit: string) => void };
  "screens.meter.upcoming": OfMeter;
}
