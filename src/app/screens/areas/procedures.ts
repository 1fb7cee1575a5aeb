import { screen, type Screens } from "#/app/screens/kinds";

export const procedures = {
  "screens.workorder.form.create": screen(
    async () =>
      (await import("#/procedures/workOrder/WorkOrderFieldsFormCreateContainer"))
        .WorkOrderFieldsFormCreateContainer,
  ),
  "screens.workorder.form.edit": screen(
    async () =>
      (await import("#/procedures/workOrder/WorkOrderFieldsFormEditScreen")).WorkOrderFieldsFormEditScreen,
  ),
  "screens.formtemplates": screen(
    async () =>
      (await import("#/procedures/templates/list/FormTemplateListContainer")).FormTemplateListContainer,
  ),
  "screens.formtemplate.picker": screen(
    async () =>
      (await import("#/procedures/templates/list/FormTemplateListPickerContainer"))
        .FormTemplateListPickerContainer,
  ),
  "screens.formtemplate.create": screen(
    async () =>
      (await import("#/procedures/templates/create/FormTemplateCreateContainer")).FormTemplateCreateContainer,
  ),
  "screens.formtemplate.edit": screen(
    async () =>
      (await import("#/procedures/templates/edit/FormTemplateEditContainer")).FormTemplateEditContainer,
  ),
  "screens.formtemplate.details": screen(
    async () =>
      (await import("#/procedures/templates/details/FormTemplateDetailsContainer"))
        .FormTemplateDetailsContainer,
  ),
  "screens.formtemplate.moreinfo": screen(
    async () =>
      (await import("#/procedures/templates/details/FormTemplateMoreInfoContainer"))
        .FormTemplateMoreInfoContainer,
  ),
  "screens.formtemplate.choices.reorder": screen(
    async () => (await import("#/procedures/editor/choices/ReorderChoicesScreen")).ReorderChoicesScreen,
  ),
  "screens.gpl.importprocedure": screen(
    async () =>
      (await import("#/procedures/libraryImport/ProcedureLibraryImportScreen")).ProcedureLibraryImportScreen,
  ),
  "modals.signatureblock": screen(
    async () => (await import("#/procedures/signature/SignatureBlockScreen")).SignatureBlockScreen,
  ),
} satisfies Partial<Screens>;
