/*
 * Shows the history of a work order in up to three cards: its neighbours in a series, its creation
 * and request, and its completion. The work order arrives in the props and nothing is loaded here,
 * so the screen shows it as it was handed over. Rows for other work orders, people and meter
 * readings push a further screen; rows with dates can't be tapped.
 */
import { formatForDetails } from "#/i18n/dates";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getMeterReadingDetails } from "#/layouts/meters";
import { getProfileView } from "#/layouts/people";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { SectionRow } from "#/ui/rows/SectionRow";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import { formatRepeatableWorkOrderTitle } from "#/workorders/shared/form/formatRepeatableWorkOrderTitle";

/** Where a work order comes from, and who touched it. */
export function WorkOrderMoreInfoScreen({ componentId, workOrder }: PropsOf<"screens.workorder.moreinfo">) {
  const { t, i18n, labels } = useTexts();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  // Passed to `t` as the context, which picks the form of a text that agrees with the word used
  // for a work order.
  const gender = { context: getGenderContextForEntityLabel(i18n, "workOrder") };
  const { previous, next, creator, triggeredBy } = workOrder;

  // `getLayout` runs at the tap, not while rendering. Without it the row gets no handler.
  const renderRow = (label: string, content: string, getLayout?: () => ComponentLayout) => (
    <SectionRow
      label={label}
      content={content}
      contentAccent
      textContentMaxLines={2}
      onPress={getLayout && (() => void navigation.push(componentId, getLayout()))}
    />
  );
  // A missing neighbour is passed back as it is, so `DetailsSection` leaves the row out.
  const renderOccurrence = (label: string, other: typeof previous) =>
    other &&
    renderRow(label, formatRepeatableWorkOrderTitle(i18n, other, dateFormatLocale), () =>
      getWorkOrderDetails(other.id),
    );
  const renderDate = (label: string, date?: string | null) =>
    date && renderRow(label, formatForDetails(date, dateFormatLocale));
  // Has to give null or undefined for a missing person, not false: the `??` in `origin` relies on
  // it to fall back to the unknown creator.
  const renderPerson = (label: string, person: typeof creator) =>
    person && renderRow(label, getFullName(person), () => getProfileView(person.id));

  // A meter trigger wins over the creator, even if both are set. Without a trigger the creator is
  // named, and without a creator the row says unknown, so there is a row in each case.
  const origin = triggeredBy?.meterTrigger
    ? renderRow(
        t("generatedBy"),
        t("meters::meterMeterTriggerName", {
          ...labels,
          meterTriggerName: triggeredBy.meterTrigger.meter?.name ?? "",
        }),
        () => getMeterReadingDetails(triggeredBy.meterReading?.id ?? 0),
      )
    : (renderPerson(t("createdBy"), creator) ?? renderRow(t("createdBy"), t("unknown")));

  // The first and the last card vanish when their rows are empty, as for a work order outside a
  // series that isn't completed. The middle one stays, because `origin` is a row in each case.
  return (
    <FormScrollView backgroundColor="backgroundShade">
      <DetailsSection
        actions={[
          renderOccurrence(t("createdFrom", gender), previous),
          renderOccurrence(t("createdSomething"), next),
        ]}
      />
      <DetailsSection
        actions={[
          renderDate(t("createdOn", gender), workOrder.createdAt),
          renderDate(t("lastUpdatedOn"), workOrder.updatedAt),
          origin,
          renderPerson(t("componentLabels.requestedBy", gender), workOrder.requester),
          renderDate(t("requestedOn", gender), workOrder.requestedAt),
        ]}
      />
      <DetailsSection
        actions={[
          renderPerson(t("componentLabels.completedBy", gender), workOrder.completer),
          renderDate(t("completedOn", gender), workOrder.completedAt),
        ]}
      />
      <Spacer />
    </FormScrollView>
  );
}
