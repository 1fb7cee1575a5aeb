import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";

/**
 * The draft of a new asset or part. Where the person hasn't said where its code comes from, the organization's setting
 * decides.
 */
export function useCodeGeneration<Form extends { generateNewBarcode?: boolean }>(form: Form): Form {
  const generation = useOrganizationFormQuery().data?.me?.organization?.barcodeGenerationOptions;
  return { ...form, generateNewBarcode: form.generateNewBarcode ?? generation?.autoGenerate };
}
