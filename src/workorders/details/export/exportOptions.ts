import { useState } from "react";
import { makeSessionMap } from "#/data/session";
import {
  IExportOptionCosts,
  IExportOptionFormFields,
  IExportOptionImage,
  type IWorkOrderExportOptions,
} from "#/data/schema.generated";
import { useOrganizationWorkOrderCustomFieldsQuery } from "#/workorders/shared/form/useOrganizationWorkOrderCustomFieldsQuery";

/** What a work order's PDF contains. */
export type ExportOptions = {
  [Name in keyof IWorkOrderExportOptions]-?: NonNullable<IWorkOrderExportOptions[Name]>;
};

const DEFAULT_EXPORT_TO_PDF: ExportOptions = {
  images: IExportOptionImage.RegularSize,
  attachments: true,
  formFields: IExportOptionFormFields.Detailed,
  comments: true,
  includeBasicInformation: true,
  includeLocationAddress: true,
  includedCustomFields: [],
  events: true,
  vendors: true,
  vendorInformation: true,
  costs: IExportOptionCosts.Detailed,
  signatureBox: true,
};

const DEFAULT_EMAIL_TO_VENDORS: ExportOptions = {
  ...DEFAULT_EXPORT_TO_PDF,
  comments: false,
  vendors: false,
  vendorInformation: false,
};

const defaults = { exportToPDF: DEFAULT_EXPORT_TO_PDF, emailToVendors: DEFAULT_EMAIL_TO_VENDORS };

type Purpose = keyof typeof defaults;

const lastChoices = makeSessionMap<Purpose, ExportOptions>();

export type ExportChoice = ReturnType<typeof useExportWorkOrderAsPDFOptions>;

/** Begins with the last choice, and with all custom fields. The screen holds what the person changes. */
export function useExportWorkOrderAsPDFOptions(
  purpose: Purpose,
  changes: Partial<ExportOptions>,
  onChange: (changes: Partial<ExportOptions>) => void,
) {
  const { data, loading, error, refetch } = useOrganizationWorkOrderCustomFieldsQuery();
  const customFields = (data?.me?.organization?.workOrderCustomFields ?? []).map(({ label }) => label);
  const [initial] = useState(() => lastChoices.get(purpose) ?? defaults[purpose]);
  const exportOptions = { ...initial, includedCustomFields: customFields, ...changes };
  return {
    exportOptions,
    customFields,
    /** False until the custom fields are known, which the PDF would lack. */
    isReady: !!data?.me,
    query: { loading, error, refetch },
    onChange: (change: Partial<ExportOptions>) => onChange({ ...changes, ...change }),
    remember: () => void lastChoices.set(purpose, exportOptions),
  };
}
