/*
 * Ties the screens for procedures, their templates and the signature block to functions that
 * import their code. The two `screens.workorder.form` entries stand here because their code lies
 * under `#/procedures`; the prefix alone would lead to the work order tables.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * `screens.formtemplates` and `modals.signatureblock` are preloaded by `loadOfflineScreens`. The
 * screens that create, edit or import a template aren't, so a browser without a connection can't
 * fetch them.
 */
export const procedures = {
  "screens.workorder.form.create": screen(
    () => import("#/procedures/workOrder/WorkOrderFieldsFormCreateContainer"),
  ),
  "screens.workorder.form.edit": screen(() => import("#/procedures/workOrder/WorkOrderFieldsFormEditScreen")),
  "screens.formtemplates": screen(() => import("#/procedures/templates/list/FormTemplateListContainer")),
  "screens.formtemplate.picker": screen(
    () => import("#/procedures/templates/list/FormTemplateListPickerContainer"),
  ),
  "screens.formtemplate.create": screen(
    () => import("#/procedures/templates/create/FormTemplateCreateContainer"),
  ),
  "screens.formtemplate.edit": screen(() => import("#/procedures/templates/edit/FormTemplateEditContainer")),
  "screens.formtemplate.details": screen(
    () => import("#/procedures/templates/details/FormTemplateDetailsContainer"),
  ),
  "screens.formtemplate.moreinfo": screen(
    () => import("#/procedures/templates/details/FormTemplateMoreInfoContainer"),
  ),
  "screens.formtemplate.choices.reorder": screen(
    () => import("#/procedures/editor/choices/ReorderChoicesScreen"),
  ),
  "screens.gpl.importprocedure": screen(
    () => import("#/procedures/libraryImport/ProcedureLibraryImportScreen"),
  ),
  "modals.signatureblock": screen(() => import("#/procedures/signature/SignatureBlockScreen")),
} satisfies Partial<Screens>;
