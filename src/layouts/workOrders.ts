/*
 * Builds the layouts with which work order screens are opened: a function takes an id or ready
 * props and hands makeLayout a screen name, those props and the bar options. Translated titles are
 * looked up inside the functions, so they are read afresh on a call and not fixed when the module
 * loads. The ways to begin a work order meet in getCreateWorkOrder, which alone sets the bar of
 * that screen. Bar buttons carry string ids, and whatever listens for a press has to use the same
 * string, so an id can't be renamed here alone. Nothing here navigates: callers push the layout
 * they get.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n, ObjectCount } from "#/i18n/i18n";
import { makeButton, makeDoneButton, makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { PickedAsset, PickedPart } from "#/layouts/props/entities";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import type { ScreenProps } from "#/layouts/screens";
import { isAndroid } from "#/platform/device/device";
import type { ComponentLayout, NavigationOptions } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";

/** The create buttons that the screens of times and other costs place themselves. */
export const WORK_ORDER_TIME_CREATE_BUTTON_ID = "CreateWorkOrderTime";
/**
 * Exported so that the layout code and the screen that places the button can share one string.
 */
export const WORK_ORDER_EXPENDITURE_CREATE_BUTTON_ID = "CreateWorkOrderExpenditure";

/**
 * Taken from the screen's entry in ScreenProps, so a change to the props there reaches the
 * functions below through the compiler.
 */
type CreateProps = ScreenProps["screens.workorder.create"];

/**
 * With no argument the form starts from empty props. The other creators go through here, so a
 * change to the title or the bar holds for them too. The submit button has the same id as the one
 * in getEditWorkOrder, which lets one form answer to both.
 */
export const getCreateWorkOrder = (props: CreateProps = {}) =>
  makeLayout("screens.workorder.create", {
    props,
    title: i18n.t("workOrders::actions.newWorkOrder", getLabels()),
    topBar: { backButton: cancelBackButton(), rightButtons: [makeFormCreateButton("SubmitWorkOrderForm")] },
  });

/**
 * Copies four named fields and adds the __typename, so anything else that a PickedAsset carries
 * stays out of the form's default data. A field that the form should start with has to be added
 * both to the parameter and to the object.
 */
export const getCreateWorkOrderWithAsset = (
  { id, name, parent, location }: PickedAsset,
  onDone?: CreateProps["onDone"],
): ComponentLayout =>
  getCreateWorkOrder({
    defaultData: {
      asset: {
        __typename: "Asset",
        id,
        name,
        parent,
        location,
      },
    },
    onDone,
  });

/**
 * Passes the picked part on whole, unlike the asset above, so the form's default data holds the
 * very object that the caller gave.
 */
export const getCreateWorkOrderWithPart = (
  part: PickedPart,
  onDone?: CreateProps["onDone"],
): ComponentLayout => getCreateWorkOrder({ defaultData: { part }, onDone });

/**
 * Sets no title here. The work order's id goes in twice: as a prop for the screen to load by, and
 * as the suffix that goes with the layout's id.
 */
export const getEditWorkOrder = (workOrderId: number) =>
  makeLayout("screens.workorder.edit", {
    props: { workOrderId },
    idSuffix: workOrderId,
    topBar: { rightButtons: [makeFormEditButton("SubmitWorkOrderForm")] },
    hidesTabs: true,
  });

/**
 * Gives no idSuffix, so unlike the edit and details layouts this one isn't told apart by work
 * order.
 */
export const getInviteAssignWorkOrder = (workOrderId: number) =>
  makeLayout("screens.workorder.inviteassign", {
    props: { workOrderId },
    title: i18n.t("titles.assignTo"),
    topBar: { noBorder: true, rightButtons: [makeDoneButton("Done")] },
    hidesTabs: true,
  });

/**
 * Callers that only have an id, such as the activity stream, land on the DETAILS tab; another tab
 * has to be asked for with the second argument.
 */
export const getWorkOrderDetails = (
  workOrderId: number,
  defaultSelectedTab = IDETAILS_TAB_SELECTED.DETAILS,
) =>
  makeLayout("screens.workorder.details", {
    props: { workOrderId, defaultSelectedTab },
    idSuffix: workOrderId,
    topBar: { noBorder: true },
    hidesTabs: true,
  });

/** Procedures have a bar of their own colour that runs into the page. */
export const procedureOptions: NavigationOptions = {
  topBar: {
    backButton: { color: Colors.textInverted },
    backgroundColor: Colors.textEmphasis,
    noBorder: true,
  },
  statusBar: { style: "light" },
};

/**
 * The spread is shallow: a topBar written after it would replace the whole bar of
 * procedureOptions, colours included. To add a button, spread procedureOptions.topBar into the new
 * one.
 */
export const getWorkOrderProcedure = (workOrderId: number) =>
  makeLayout("screens.workorder.procedure", {
    props: { workOrderId },
    idSuffix: workOrderId,
    ...procedureOptions,
    hidesTabs: true,
  });

/**
 * Takes the props whole and reads the suffix from them, so the id can't differ between the two.
 * ObjectCount.MULTIPLE asks for the title's plural wording, whatever number of parts there is.
 */
export const getWorkOrderDetailsParts = (props: ScreenProps["screens.workorder.details.parts"]) =>
  makeLayout("screens.workorder.details.parts", {
    props,
    idSuffix: props.workOrderId,
    title: i18n.t("parts::partNeeded", { ...getLabels(), count: ObjectCount.MULTIPLE }),
    hidesTabs: true,
  });

/**
 * The overview for the whole work order needs just its id; the list for one user below takes the
 * full props of its screen.
 */
export const getWorkOrderDetailsTimes = (workOrderId: number) =>
  makeLayout("screens.workorder.details.timesummaries", {
    props: { workOrderId },
    idSuffix: workOrderId,
    title: i18n.t("workOrders::timeOverview"),
    hidesTabs: true,
  });

/**
 * The suffix comes from the work order's id alone; the other props have no part in it.
 */
export const getUserWorkOrderTimeList = (props: ScreenProps["screens.workorder.user.workordertimes"]) =>
  makeLayout("screens.workorder.user.workordertimes", {
    props,
    idSuffix: props.workOrderId,
    title: i18n.t("titles.userTimes"),
    hidesTabs: true,
  });

/**
 * Built like the overview of times, with the id as both prop and suffix.
 */
export const getWorkOrderDetailsExpenditures = (workOrderId: number) =>
  makeLayout("screens.workorder.details.expenditureoverview", {
    props: { workOrderId },
    idSuffix: workOrderId,
    title: i18n.t("titles.otherCosts"),
    hidesTabs: true,
  });

/**
 * The title depends on the platform: the translated text is used where isAndroid holds.
 */
export const getUserWorkOrderExpenditureList = (props: ScreenProps["screens.workorder.user.expenditures"]) =>
  makeLayout("screens.workorder.user.expenditures", {
    props,
    idSuffix: props.workOrderId,
    title: isAndroid ? i18n.t("titles.userOtherCosts") : "",
    hidesTabs: true,
  });

/**
 * The labels and the context go into one object for the translation, with context written last so
 * that no label of that name could replace it.
 */
export const getSendWorkOrderAsEmail = (props: ScreenProps["screens.workorder.sendtovendors"]) =>
  makeLayout("screens.workorder.sendtovendors", {
    props,
    idSuffix: props.workOrderId,
    title: i18n.t("actions.emailToVendors", { ...getLabels(), context: "short" }),
    topBar: { rightButtons: [makeButton("SendToVendor", { text: i18n.t("actions.send") })] },
    hidesTabs: true,
  });

/**
 * The button's text is the short "export", while the title names the format.
 */
export const getExportWorkOrderAsPDF = (workOrderId: number) =>
  makeLayout("screens.workorder.exportaspdf", {
    props: { workOrderId },
    idSuffix: workOrderId,
    title: i18n.t("actions.exportPdf"),
    topBar: { rightButtons: [makeButton("ExportAsPDF", { text: i18n.t("actions.export") })] },
    hidesTabs: true,
  });

/**
 * Uses a cancel button in place of the plain back button, as the other create screen does. The
 * title is the entity label itself, so it follows whatever getLabels gives for a procedure.
 */
export const getWorkOrderFieldsFormCreate = (props: ScreenProps["screens.workorder.form.create"]) =>
  makeLayout("screens.workorder.form.create", {
    props,
    title: getLabels().procedure,
    topBar: { backButton: cancelBackButton() },
    hidesTabs: true,
  });

/**
 * Has the same title as the create layout, but keeps the usual back button and adds the work
 * order's id as suffix.
 */
export const getWorkOrderFieldsFormEdit = (props: ScreenProps["screens.workorder.form.edit"]) =>
  makeLayout("screens.workorder.form.edit", {
    props,
    idSuffix: props.workOrderId,
    title: getLabels().procedure,
    hidesTabs: true,
  });

/**
 * No suffix is set, so the layout is the same for any work order apart from its props.
 */
export const getWorkOrderMoreInfo = (props: ScreenProps["screens.workorder.moreinfo"]) =>
  makeLayout("screens.workorder.moreinfo", { props, title: i18n.t("moreInfo"), hidesTabs: true });

/**
 * The title is the label for categories, though the screen's name speaks of tags.
 */
export const getWorkOrderTags = (props: ScreenProps["screens.workorder.tags"]) =>
  makeLayout("screens.workorder.tags", { props, title: getLabels().categories, hidesTabs: true });

/** The work orders that a person has carried out. */
export const getWorkOrderHistoryList = (userId: number) =>
  makeLayout("screens.profile.history", {
    props: { userId },
    title: i18n.t("workOrders::workOrderHistory", getLabels()),
    topBar: { noBorder: true },
    hidesTabs: true,
  });

/**
 * The caller's component id travels as a prop, which tells the filter screen where it was opened
 * from. The button on the right clears filters; it doesn't apply them.
 */
export const getWorkOrderListFilterScreen = (backToComponentId: string) =>
  makeLayout("screens.workorders.filter", {
    props: { backToComponentId },
    title: i18n.t("actions.filter"),
    topBar: {
      rightButtons: [makeButton("WorkOrderFilterClearAll", { text: i18n.t("actions.clearFilters") })],
    },
    hidesTabs: true,
  });

/**
 * The search bar's defaults are spread first and the done button is added after them, so
 * rightButtons from the defaults, if there were any, would give way to this one.
 */
export const getWorkOrderListFocusedPicker = (props: ScreenProps["screens.workorders.filterpicker"]) =>
  makeLayout("screens.workorders.filterpicker", {
    props,
    topBar: { ...searchBarDefaults, rightButtons: [makeDoneButton("SubmitWorkOrderFilterPick")] },
    hidesTabs: true,
  });

/**
 * Title and back button text both come from the props, so the caller has to translate them before
 * it calls.
 */
export const getWorkOrderSavedFilterListPicker = (
  props: ScreenProps["screens.workOrder.savedFilters.picker"],
) =>
  makeLayout("screens.workOrder.savedFilters.picker", {
    props,
    title: props.title,
    topBar: { backButton: { title: props.backButton } },
    hidesTabs: true,
  });

/** The screen takes its button from here again when an export begins and ends. */
export const getExportData = (isExporting = false) =>
  makeLayout("screens.exportworkorderlist", {
    title: i18n.t("workOrders::titles.exportWorkOrderList", getLabels()),
    topBar: {
      rightButtons: [
        makeButton("ExportWorkOrderList", {
          text: isExporting ? i18n.t("exporting") : i18n.t("actions.export"),
          enabled: !isExporting,
        }),
      ],
    },
  });
