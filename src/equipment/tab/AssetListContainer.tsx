import { useCanCreate } from "#/equipment/shared/equipmentKinds";
import { AssetListView } from "#/equipment/shared/lists/AssetListView";
import { useAssetListQuery } from "#/equipment/shared/lists/useAssetListQuery";
import { getTabVariables } from "#/equipment/tab/getTabVariables";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateAsset } from "#/layouts/assets";
import { getLearnMore, getTutorialModal } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { EmptyAssetList } from "#/ui/illustrations/placeholders";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  query: string;
}

export function AssetListContainer({ componentId, query }: Props) {
  const { t, labels } = useTexts();
  const { organization } = useAuthUserRole();
  const canCreate = useCanCreate("asset");
  const { assets, onFetchMore, ...request } = useAssetListQuery(getTabVariables(query));
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  const words = { ...labels, team: labels.team.toLowerCase(), org: organization?.name ?? "" };
  const introduction = {
    bulletPoints: (["One", "Two"] as const).map((number) => ({
      title: t(`assets::assetsContainer.bullet${number}Title`, words),
      subtext: t(`assets::assetsContainer.bullet${number}Text`, words),
    })),
    onAction: () => open(getCreateAsset()),
  };
  const showTutorial = () =>
    void navigation.showModal(
      getTutorialModal({
        ...introduction,
        icon: EmptyAssetList,
        title: t("assets::assetsContainer.newAssetForOrg", words),
        callToAction: t("actions.gotIt"),
      }),
    );
  const learnMore = () =>
    open(
      getLearnMore({
        ...introduction,
        title: labels.assets,
        callToAction: canCreate ? t("assets::newAsset", labels) : undefined,
      }),
    );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        assets && (
          <AssetListView
            assets={assets}
            query={query}
            footer={<FloatingCreateButton.BottomSpacer />}
            onFetchMore={onFetchMore}
            onOpen={open}
            onCreate={canCreate ? showTutorial : undefined}
            onLearnMore={learnMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
