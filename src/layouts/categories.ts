/*
 * Builds the screens for categories, which the code calls tags: list, details, forms and a picker.
 * The labels are asked for at each call, so a title has the wording in force when the screen is
 * built.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeDoneButton, makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

export const getTagList = () =>
  makeLayout("screens.tags", { title: getLabels().categories, topBar: searchBarDefaults });

/**
 * The id goes in twice: as a prop for the screen and as a suffix for the component's id.
 */
export const getTagDetails = (tagId: number) =>
  makeLayout("screens.tag.details", {
    props: { tagId },
    idSuffix: tagId,
    title: i18n.t("titles.details"),
    topBar: { noBorder: true },
  });

export const getCreateTag = (props: ScreenProps["screens.tag.create"] = {}) =>
  makeLayout("screens.tag.create", {
    props,
    title: i18n.t("titles.newCategory", getLabels()),
    topBar: { rightButtons: [makeFormCreateButton("SubmitTagForm")] },
  });

/**
 * The ending .edit matters: by it makeLayout adds the heading and isForm counts the screen as a
 * form.
 */
export const getEditTag = (tagId: number) =>
  makeLayout("screens.tag.edit", {
    props: { tagId },
    idSuffix: tagId,
    topBar: { rightButtons: [makeFormEditButton("SubmitTagForm")] },
  });

/**
 * backButton follows the spread and replaces one from the defaults; a blank title becomes the
 * usual "back" text in makeLayout.
 */
export const getTagListMultiPicker = (props: ScreenProps["screens.tag.multipicker"]) =>
  makeLayout("screens.tag.multipicker", {
    props,
    title: i18n.t("actions.addEntity", { entity: getLabels().categories }),
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: [makeDoneButton("SubmitTagPick")],
    },
    hidesTabs: true,
  });
