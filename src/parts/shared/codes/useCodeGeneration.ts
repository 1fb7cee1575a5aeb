import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";

interface Draft {
  barcode?: string;
  generateNewBarcode?: boolean;
}

/** The draft of a new asset or part. Organizations can have codes made for those that weren't given one. */
export function useCodeGeneration<Form extends Draft>(form: Form): Form {
  const { autoGenerate } = useOrganizationFormQuery().data?.me?.organization?.barcodeGenerationOptions ?? {};
  return {
    ...form,
    generateNewBarcode: form.generateNewBarcode ?? (form.barcode ? undefined : autoGenerate),
  };
}
