/*
 * Lists the triggers that were loaded with the meter, offers to create a first one, or draws
 * nothing. Which of these happens depends on whether the triggers are there, whether any exist and
 * whether the person may create one. Creating and seeing all of them happen on other screens,
 * pushed from here.
 */
import { useTexts } from "#/i18n/entityLabels";
import { getCreateMeterTrigger, getMeterTriggerList } from "#/layouts/meters";
import type { Meter } from "#/meters/details/Meter";
import { MeterTriggerItem } from "#/meters/triggers/list/MeterTriggerItem";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { Spacer } from "#/ui/containers/Spacer";
import { AddActionSection } from "#/ui/rows/AddActionSection";
import { AddAnotherRow } from "#/ui/rows/AddAnotherRow";
import { Rows } from "#/ui/rows/Rows";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";

interface Props {
  componentId: string;
  meter: Meter;
}

export function MeterTriggersSection({ componentId, meter }: Props) {
  const { t, labels } = useTexts();
  // Missing permissions give undefined, which counts as no right to create.
  const canCreate = useOrganizationPermissions().meters?.createTrigger;
  // Whoever was offered a first trigger because the service couldn't read them would make them all again.
  if (!meter.triggers) return null;
  const { data: triggers, hasMore } = meter.triggers;
  // A page without rows but with `hasMore` isn't empty: it gets the section with its link to all
  // triggers, not the offer of a first one.
  const isEmpty = triggers.length === 0 && !hasMore;
  // Past this line an empty list implies the right to create, so the offer below needs no check of
  // its own.
  if (isEmpty && !canCreate) return null;

  const createText = t("meters::newWorkOrderTrigger", labels);
  const create = () => void navigation.push(componentId, getCreateMeterTrigger({ meterId: meter.id }));
  const seeAll = () => void navigation.push(componentId, getMeterTriggerList(meter.id));
  // The total is added only if the page isn't the whole list: with 12 triggers and more to load
  // the title gets " (12)". Otherwise all of them are on screen and the title goes without a
  // number.
  const triggersCount = hasMore ? ` (${meter.triggersCount})` : "";

  return (
    <>
      <Spacer.BackgroundShade />
      {isEmpty ? (
        <AddActionSection
          title={t("meters::workOrderTriggers", labels)}
          description={t("meters::setWorkOrderOnMeter", labels)}
          actionText={createText}
          onAction={create}
        />
      ) : (
        <Section
          title={t("meters::workOrderTriggersCount", { ...labels, triggersCount })}
          titleAction={hasMore && <SectionTitleSeeAll onPress={seeAll} />}
        >
          <Rows>
            {triggers.map((trigger) => (
              <MeterTriggerItem
                key={trigger.id}
                componentId={componentId}
                meter={meter}
                meterTrigger={trigger}
              />
            ))}
            {canCreate && <AddAnotherRow label={createText} onPress={create} />}
          </Rows>
        </Section>
      )}
    </>
  );
}
