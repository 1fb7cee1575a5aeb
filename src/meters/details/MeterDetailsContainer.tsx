/*
 * Joins the two tabs of a meter with the header's options and the sheet for recording a reading,
 * and holds the state they share: the chosen tab, the banner and whether the sheet is open. The
 * header button and the history tab open the same sheet. A recorded reading leads to the history
 * tab, puts a banner there and refetches the meter, whose new data then comes down through the
 * props.
 */
import { useState } from "react";
import { useTexts } from "#/i18n/entityLabels";
import { makeButton } from "#/layouts/buttons";
import { METER_DETAILS_TAB_SELECTED } from "#/layouts/meters";
import type { Meter } from "#/meters/details/Meter";
import { MeterDetailsBody } from "#/meters/details/MeterDetailsBody";
import { useMeterActions } from "#/meters/details/useMeterActions";
import { MeterReadingHistoryTab } from "#/meters/readings/history/MeterReadingHistoryTab";
import { MeterReadingSheetContainer } from "#/meters/readings/sheet/MeterReadingSheetContainer";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import { DetailsWithTabs } from "#/ui/entities/DetailsWithTabs";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { OnceShown } from "#/ui/sheets/OnceShown";

interface Props {
  componentId: string;
  meter: Meter;
  onRefetch: () => Promise<unknown>;
}

export function MeterDetailsContainer({ componentId, meter, onRefetch }: Props) {
  const { t, labels } = useTexts();
  const { meters } = useOrganizationPermissions();
  // `onCreateWorkOrder` is the handler of one of the menu's own entries, so the offer in the
  // details tab does the same as the menu.
  const { options, onCreateWorkOrder, isCopying } = useMeterActions(componentId, meter);
  const [tab, setTab] = useState(METER_DETAILS_TAB_SELECTED.DETAILS);
  // Drawn only inside the history tab, so whoever sets it has to choose that tab as well.
  const [banner, setBanner] = useState<BannerRecord>();
  const [showSheet, setShowSheet] = useState(false);
  const openSheet = () => setShowSheet(true);

  // The setter is called directly and not through the tab handler below, which clears the banner.
  // The refetch isn't awaited, so tab and banner change at once, even on a slow connection.
  function showRecorded() {
    setTab(METER_DETAILS_TAB_SELECTED.HISTORY);
    setBanner(BannerContainer.makeSuccess(t("meters::recordedSuccessfully", labels)));
    // The next reading is due later now, and triggers may have fired. If this fails, the screen keeps what it showed.
    onRefetch().catch(() => {});
  }

  // The button needs three things at once: no copy under way, the organization's right to create
  // readings, and the meter's own `canCreateReading`. `!!` makes missing permissions count as
  // false.
  return (
    <>
      <DetailsOptions
        componentId={componentId}
        // The copy would open over what they lead to.
        options={isCopying ? [] : options}
        button={{
          id: "ShowMeterReadingSheet",
          makeButton: (id) => makeButton(id, { text: t("meters::recordReading", labels) }),
          show: !isCopying && !!meters?.createReading && meter.canCreateReading,
          onPress: openSheet,
        }}
      />
      <DetailsWithTabs
        entity={meter}
        tabIndex={tab}
        otherTabs={[
          {
            title: t("meters::readingHistory", labels),
            content: (
              <BannerContainer banner={banner}>
                <MeterReadingHistoryTab
                  componentId={componentId}
                  meterId={meter.id}
                  onShowReadingSheet={openSheet}
                />
              </BannerContainer>
            ),
          },
        ]}
        onTabChange={(index) => {
          // Dropped on a change of tab, so that a message about an earlier reading isn't there
          // again when the person returns to the history.
          setBanner(undefined);
          setTab(index);
        }}
      >
        <MeterDetailsBody componentId={componentId} meter={meter} onCreateWorkOrder={onCreateWorkOrder} />
      </DetailsWithTabs>
      <OnceShown show={showSheet}>
        {(onLeft) => (
          <MeterReadingSheetContainer
            meter={meter}
            show={showSheet}
            onSuccess={showRecorded}
            onClose={() => setShowSheet(false)}
            onLeft={onLeft}
          />
        )}
      </OnceShown>
    </>
  );
}
