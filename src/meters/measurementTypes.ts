import { IMeasurementType } from "#/data/schema.generated";

export const MEASUREMENT_TYPES = [IMeasurementType.Manual, IMeasurementType.Device];

export const meterTypeLabelLocalized = {
  [IMeasurementType.Manual]: "meters::measurementTypes.manual",
  [IMeasurementType.Device]: "meters::measurementTypes.IoTDevice",
} as const;

export const isIoTDevice = ({ measurementType }: { measurementType?: IMeasurementType | null }): boolean =>
  measurementType === IMeasurementType.Device;
