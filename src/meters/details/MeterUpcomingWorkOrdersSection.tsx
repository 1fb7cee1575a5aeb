/*
 * Shows the first page of work orders that came with the meter, or a question and a button to
 * create one if the page is empty. A link in the title leads to the full list when there is more
 * than the page holds. Nothing is drawn if the page is missing, or if it is empty and no handler
 * for creating was passed.
 */
import { useTexts } from "#/i18n/entityLabels";
import { getMeterUpcomingWorkOrderList } from "#/layouts/meters";
import type { Meter } from "#/meters/details/Meter";
import { MeterUpcomingWorkOrder } from "#/meters/upcoming/MeterUpcomingWorkOrder";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { IOSNewIcon } from "#/theme/icons/barIcons";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { Rows } from "#/ui/rows/Rows";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  meter: Meter;
  /**
   * Matters only for an empty page: without it the whole section goes, while existing work orders
   * are listed either way.
   */
  onCreateWorkOrder?: () => void;
}

/** The first work orders that ask for a reading, or the offer to make one. */
export function MeterUpcomingWorkOrdersSection({ componentId, meter, onCreateWorkOrder }: Props) {
  const { t, labels } = useTexts();
  // Undefined if either `upcomingWorkOrders` or the page inside it is missing, which the next
  // check keeps apart from a page that was read and is empty.
  const page = meter.upcomingWorkOrders?.workOrders;
  // Nor is another one offered where the service couldn't read them.
  if (!page || (page.data.length === 0 && !onCreateWorkOrder)) return null;
  const { data: workOrders, hasMore } = page;
  const seeAll = () => void navigation.push(componentId, getMeterUpcomingWorkOrderList(meter.id));

  // Three work orders with `hasMore` give three rows and the link, without the button; none and no
  // more give just the question and the button under the title. The button takes its handler
  // unchecked, because the return above has ruled out an empty page without one.
  return (
    <>
      <Spacer.BackgroundShade />
      <Section
        title={t("meters::upcomingReadings", labels)}
        titleAction={hasMore && <SectionTitleSeeAll onPress={seeAll} />}
      >
        <Rows>
          {workOrders.map((workOrder) => (
            <MeterUpcomingWorkOrder key={workOrder.id} componentId={componentId} workOrder={workOrder} />
          ))}
        </Rows>
        {workOrders.length === 0 && (
          <PaddedContainer>
            <ThemedText color="textDefault" size="Normal">
              {t("meters::createWOconfirm", labels)}
            </ThemedText>
            <Spacer />
            <AccentActionButton
              isFlex={false}
              icon={<IOSNewIcon {...AccentActionButton.createIconStyle} fill={Colors.accent} />}
              text={t("meters::createMeterReadingWO", labels)}
              onPress={onCreateWorkOrder}
            />
            <Spacer.Small />
          </PaddedContainer>
        )}
      </Section>
    </>
  );
}
