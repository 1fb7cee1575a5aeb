import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import { procedureOptions } from "#/layouts/workOrders";

export const getFormTemplateList = () =>
  makeLayout("screens.formtemplates", { title: getLabels().procedureLibrary, topBar: searchBarDefaults });

export const getCreateFormTemplate = (props: ScreenProps["screens.formtemplate.create"] = {}) =>
  makeLayout("screens.formtemplate.create", {
    props,
    title: i18n.t("procedures::newProcedure", getLabels()),
    topBar: { backButton: cancelBackButton() },
    hidesTabs: true,
  });

export const getEditFormTemplate = (formTemplateId: number) =>
  makeLayout("screens.formtemplate.edit", {
    props: { formTemplateId },
    idSuffix: formTemplateId,
    hidesTabs: true,
  });

export const getFormTemplateDetails = (formTemplateId: number) =>
  makeLayout("screens.formtemplate.details", {
    props: { formTemplateId },
    idSuffix: formTemplateId,
    ...procedureOptions,
    hidesTabs: true,
  });

export const getFormTemplateMoreInfo = (
  formTemplate: ScreenProps["screens.formtemplate.moreinfo"]["formTemplate"],
) =>
  makeLayout("screens.formtemplate.moreinfo", {
    props: { formTemplate },
    idSuffix: formTemplate.id,
    title: i18n.t("procedures::procedureDetails", getLabels()),
    hidesTabs: true,
  });

export const getFormTemplateListPicker = (props: ScreenProps["screens.formtemplate.picker"]) =>
  makeLayout("screens.formtemplate.picker", {
    props,
    title: `${getLabels().procedure} Library`,
    topBar: { ...searchBarDefaults, backButton: { title: props.backButton } },
  });

export const getFormTemplateFormChoicesReorder = (
  props: ScreenProps["screens.formtemplate.choices.reorder"],
) =>
  makeLayout("screens.formtemplate.choices.reorder", {
    props,
    topBar: {
      rightButtons: [
        makeButton("ReorderFormChoices", { text: i18n.t("procedures-form::actions.doneReordering") }),
      ],
    },
  });

/** A root of its own: the import comes from a link and leads into the tabs. */
export const getGplImportProcedure = (props: ScreenProps["screens.gpl.importprocedure"]) =>
  makeLayout("screens.gpl.importprocedure", { props, topBar: { visible: false }, hidesTabs: true });
