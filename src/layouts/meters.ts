/*
 * Builds the screens for meters, their readings and their work order triggers. Several screens
 * name the page behind them in the back button: the details say meters, a reading says history,
 * triggers and upcoming work orders say details. Create forms take cancelBackButton() instead. The
 * two meter forms share one submit id and the two trigger forms another, so an id alone doesn't
 * tell creating from editing.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

/** The tabs of the meter's details. */
export enum METER_DETAILS_TAB_SELECTED {
  /**
   * The values are written out, so a member put in between can't shift the others.
   */
  DETAILS = 0,
  HISTORY = 1,
}

export const getMeterList = () =>
  makeLayout("screens.meters", { title: getLabels().meters, topBar: searchBarDefaults });

/**
 * Sets no title text; the bar only names the way back.
 */
export const getMeterDetails = (meterId: number) =>
  makeLayout("screens.meter.details", {
    props: { meterId },
    idSuffix: meterId,
    topBar: { backButton: { title: getLabels().meters }, noBorder: true },
  });

export const getCreateMeter = (props: ScreenProps["screens.meter.create"] = {}) =>
  makeLayout("screens.meter.create", {
    props,
    title: i18n.t("meters::newMeter", getLabels()),
    topBar: { backButton: cancelBackButton(), rightButtons: [makeFormCreateButton("SubmitMeterForm")] },
  });

/**
 * Takes the id alone, so the form has to get the meter's present values by it.
 */
export const getEditMeter = (meterId: number) =>
  makeLayout("screens.meter.edit", {
    props: { meterId },
    idSuffix: meterId,
    topBar: { rightButtons: [makeFormEditButton("SubmitMeterForm")] },
  });

/**
 * The id is the reading's and not the meter's, in the props as in the suffix.
 */
export const getMeterReadingDetails = (meterReadingId: number) =>
  makeLayout("screens.meter.reading.details", {
    props: { meterReadingId },
    idSuffix: meterReadingId,
    title: i18n.t("titles.details"),
    topBar: { backButton: { title: i18n.t("titles.history") }, noBorder: true },
  });

/**
 * Has no done button, unlike the location picker, where several can be chosen.
 */
export const getMeterPicker = (props: ScreenProps["screens.meter.picker"]) =>
  makeLayout("screens.meter.picker", {
    props,
    title: getLabels().meters,
    topBar: searchBarDefaults,
    hidesTabs: true,
  });

/**
 * Without a suffix the component's id doesn't show the meter, but the time and the counter still
 * make it unique.
 */
export const getMeterTriggerList = (meterId: number) =>
  makeLayout("screens.meter.triggers", {
    props: { meterId },
    title: i18n.t("meters::workOrderTriggers", getLabels()),
    topBar: { backButton: { title: i18n.t("titles.details") } },
  });

export const getCreateMeterTrigger = (props: ScreenProps["screens.meter.trigger.create"]) =>
  makeLayout("screens.meter.trigger.create", {
    props,
    title: i18n.t("meters::newWorkOrderTrigger", getLabels()),
    topBar: {
      backButton: cancelBackButton(),
      rightButtons: [makeFormCreateButton("SubmitMeterTriggerForm")],
    },
  });

/**
 * The props are passed on whole, and the id gets no suffix from them.
 */
export const getEditMeterTrigger = (props: ScreenProps["screens.meter.trigger.edit"]) =>
  makeLayout("screens.meter.trigger.edit", {
    props,
    topBar: { rightButtons: [makeFormEditButton("SubmitMeterTriggerForm")] },
  });

/**
 * The back button has to follow the spread, or one from the defaults would replace it.
 */
export const getMeterUpcomingWorkOrderList = (meterId: number) =>
  makeLayout("screens.meter.upcoming", {
    props: { meterId },
    title: i18n.t("meters::upcomingReadings", getLabels()),
    topBar: { ...searchBarDefaults, backButton: { title: i18n.t("titles.details") } },
  });

export const getMeterUnitSelect = (props: ScreenProps["screens.meter.unitSelect"]) =>
  makeLayout("screens.meter.unitSelect", {
    props,
    title: i18n.t("meters::measurementUnit"),
    topBar: searchBarDefaults,
  });
