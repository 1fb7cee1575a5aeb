import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";

/**
 * The draft of a new asset or part. Organizations can have codes made for those of which nobody has said where their code
 * comes from.
 */
export function useCodeGeneration<Form extends { generateNewBarcode?: boolean }>(form: Form): Form {
  const generation = useOrganizationFormQuery().data?.me?.organization?.barcodeGenerationOptions;
  return { ...form, generateNewBarcode: form.generateNewBarcode ?? generation?.autoGenerate };
}
