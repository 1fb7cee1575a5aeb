import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { hasRoomForTiles } from "#/platform/device/deviceClasses";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import type { FeatureName } from "#/settings/more/getFeatureNames";
import { Colors } from "#/theme/Colors";
import { Spacer } from "#/ui/containers/Spacer";
import {
  MetersIcon,
  PartsInventoryIcon,
  ProcedureLibraryIcon,
  RequestIcon,
  VendorsIcon,
} from "#/ui/icons/entities";
import { ReportingIcon, ZelmorantIcon } from "#/ui/icons/settings";
import { ActionSectionBlock } from "#/ui/rows/ActionSectionBlock";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";

const looks = {
  procedures: { SvgIcon: ProcedureLibraryIcon, color: Colors.purple, backgroundColor: Colors.lightPurple },
  requests: { SvgIcon: RequestIcon, color: Colors.parrotGreen, backgroundColor: Colors.lightParrotGreen },
  partsInventory: {
    SvgIcon: PartsInventoryIcon,
    color: Colors.newOrange,
    backgroundColor: Colors.lightNewOrange,
  },
  meters: { SvgIcon: MetersIcon, color: Colors.aqua, backgroundColor: Colors.lightAqua },
  vendors: { SvgIcon: VendorsIcon, color: Colors.pink, backgroundColor: Colors.lightPink },
  reporting: { SvgIcon: ReportingIcon, color: Colors.yellow, backgroundColor: Colors.lightYellow },
  desktop: { SvgIcon: ZelmorantIcon, color: Colors.accent, backgroundColor: Colors.accentTint },
};

interface Props {
  features: readonly FeatureName[];
  showTitle: boolean;
  onOpen: (feature: FeatureName) => void;
}

export function FeatureSection({ features, showTitle, onOpen }: Props) {
  const { t } = useTranslation();
  const texts = {
    ...useEntityLabels(),
    reporting: t("organization-settings::labels.reporting"),
    desktop: t("actions.getDesktopApp", { context: "short" }),
  };

  return (
    <>
      {!showTitle && <Spacer.Small />}
      <SettingsSection
        unboxed
        showActionBlocks={hasRoomForTiles}
        title={showTitle ? t("organization-settings::labels.productFeatures") : undefined}
      >
        {features.map((name) => {
          const entry = { ...looks[name], text: texts[name], onPress: () => onOpen(name) };
          return hasRoomForTiles ? (
            <ActionSectionBlock key={name} {...entry} textMaxLines={3} />
          ) : (
            <ActionSectionRow key={name} {...entry} showSpacing />
          );
        })}
      </SettingsSection>
    </>
  );
}
