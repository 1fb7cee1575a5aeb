import { screen, type Screens } from "#/app/screens/kinds";

export const procedures = {
  "screens.workorder.form.create": screen(),
  "screens.workorder.form.edit": screen(),
  "screens.formtemplates": screen(),
  "screens.formtemplate.picker": screen(),
  "screens.formtemplate.create": screen(),
  "screens.formtemplate.edit": screen(),
  "screens.formtemplate.details": screen(),
  "screens.formtemplate.moreinfo": screen(),
  "screens.formtemplate.choices.reorder": screen(),
  "screens.gpl.importprocedure": screen(),
  "modals.signatureblock": screen(),
} satisfies Partial<Screens>;
