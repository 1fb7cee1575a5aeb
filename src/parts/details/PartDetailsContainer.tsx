import { useState } from "react";
import { useTexts } from "#/i18n/entityLabels";
import { makeButton } from "#/layouts/buttons";
import { PART_DETAILS_TAB_SELECTED } from "#/layouts/parts";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import { PartDetailsView } from "#/parts/details/PartDetailsView";
import { PartUsageHistory } from "#/parts/details/PartUsageHistory";
import { usePartOptions } from "#/parts/details/usePartOptions";
import { PartRestockSheetContainer } from "#/parts/restock/PartRestockSheetContainer";
import { navigation } from "#/platform/navigation/navigation";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import { DetailsWithTabs } from "#/ui/entities/DetailsWithTabs";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { OnceShown } from "#/ui/sheets/OnceShown";

interface Props {
  componentId: string;
  part: IPartDetailsFragment;
}

export function PartDetailsContainer({ componentId, part }: Props) {
  const { t, labels } = useTexts();
  const options = usePartOptions(componentId, part);
  const [tab, setTab] = useState(PART_DETAILS_TAB_SELECTED.DETAILS);
  const [banner, setBanner] = useState<BannerRecord>();
  const [showPartRestock, setShowPartRestock] = useState(false);
  const hasButtons = tab === PART_DETAILS_TAB_SELECTED.DETAILS;

  return (
    <BannerContainer banner={banner}>
      <DetailsOptions
        componentId={componentId}
        options={hasButtons ? options : []}
        button={{
          id: "RestockPart",
          makeButton: (id) => makeButton(id, { text: t("parts::actions.restock") }),
          show: hasButtons && part.canRestock,
          onPress: () => setShowPartRestock(true),
        }}
      />
      <DetailsWithTabs
        entity={part}
        tabIndex={tab}
        otherTabs={[
          {
            title: t("parts-details::titles.usageHistory", { context: "short" }),
            content: <PartUsageHistory componentId={componentId} partId={part.id} />,
          },
        ]}
        onTabChange={setTab}
      >
        <PartDetailsView part={part} onOpen={(layout) => void navigation.push(componentId, layout)} />
      </DetailsWithTabs>
      <OnceShown show={showPartRestock}>
        {(onLeft) => (
          <PartRestockSheetContainer
            partId={part.id}
            show={showPartRestock}
            onRestocked={() =>
              setBanner(BannerContainer.makeSuccess(t("parts-details::quantityUpdated", labels)))
            }
            onClose={() => setShowPartRestock(false)}
            onLeft={onLeft}
          />
        )}
      </OnceShown>
    </BannerContainer>
  );
}
