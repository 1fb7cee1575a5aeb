import type { IFormTemplate } from "#/data/schema.generated";
import type { LocalFile } from "#/data/upload/LocalFile";
import type { FormTemplateForm, ProcedureChoice } from "#/data/store/formTemplateForm";

interface OfFormTemplate {
  formTemplateId: number;
}

export interface ProcedureScreenProps {
  "screens.formtemplates": object;
  "screens.formtemplate.picker": {
    onPick: (procedure: FormTemplateForm) => void;
    backButton?: string;
  };
  "screens.formtemplate.create": {
    /** The title of a fresh draft: what was searched for. */
    defaultTitle?: string;
    defaultData?: Pick<FormTemplateForm, "title" | "description" | "formItems">;
    onDone?: (formTemplate: Pick<IFormTemplate, "id" | "title">) => void;
  };
  "screens.formtemplate.edit": OfFormTemplate;
  "screens.formtemplate.details": OfFormTemplate;
  "screens.formtemplate.moreinfo": {
    formTemplate: Pick<IFormTemplate, "id" | "title" | "updatedAt" | "archivedAt" | "canEdit"> & {
      rows: readonly unknown[];
      creator?: { id: number; firstName: string; lastName?: string | null } | null;
    };
  };
  "screens.formtemplate.choices.reorder": {
    items: ProcedureChoice[];
    title: string;
    onReorder: (items: ProcedureChoice[]) => void;
  };
  "screens.gpl.importprocedure": { gplProcedureUid: string };
  "modals.signatureblock": { onSignature: (signature: LocalFile) => void };
}
