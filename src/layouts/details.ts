/*
 * Builds secondary lists, such as assets, assignees, files and vendors, and two screens for
 * choosing an option. The builders pass their props through and differ mainly in where the title
 * comes from: labels, translations or the props. The lists hide the bottom tabs, the two option
 * screens don't.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n, ObjectCount } from "#/i18n/i18n";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

export const getDetailsAssetList = (props: ScreenProps["screens.details.assets"]) =>
  makeLayout("screens.details.assets", { props, title: getLabels().assets, hidesTabs: true });

/**
 * title is taken out of the argument, so it reaches the bar but not the screen's props. The
 * default applies only to undefined; an empty text is kept.
 */
export const getDetailsAssigneeList = ({
  title = i18n.t("titles.assignedTo"),
  ...props
}: ScreenProps["screens.details.assignees"] & { title?: string } = {}) =>
  makeLayout("screens.details.assignees", { props, title, hidesTabs: true });

export const getDetailsFileAttachmentList = (props: ScreenProps["screens.details.fileattachments"]) =>
  makeLayout("screens.details.fileattachments", {
    props,
    title: i18n.t("componentLabels.file", { count: ObjectCount.MULTIPLE }),
    hidesTabs: true,
  });

export const getDetailsVendorList = (props: ScreenProps["screens.details.vendors"]) =>
  makeLayout("screens.details.vendors", { props, title: getLabels().vendors, hidesTabs: true });

/**
 * Here title stays among the props, so the screen gets it as well as the bar.
 */
export const getTypesList = (props: ScreenProps["screens.types.list"]) =>
  makeLayout("screens.types.list", { props, title: props.title, hidesTabs: true });

export const getRadioOptionsPicker = (props: ScreenProps["screens.radiooptions.picker"]) =>
  makeLayout("screens.radiooptions.picker", {
    props,
    title: i18n.t("titles.radioOptionPicker"),
    topBar: { ...searchBarDefaults, backButton: { title: props.backButton } },
  });

export const getCustomFieldSelect = (props: ScreenProps["screens.customfieldoptions.select"]) =>
  makeLayout("screens.customfieldoptions.select", { props, title: props.label });
