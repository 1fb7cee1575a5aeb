/*
 * Wraps the list of onboarding features in a sheet whose header button closes it. The industry
 * comes from the organization query, while the flag that made the sheet due lives in the
 * onboarding store and is reset here on mount. Opening is up to the caller through `show`, so the
 * sheet can be mounted and load its data before it is visible.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useOnboardingState } from "#/data/store/onboarding";
import { useTranslation } from "#/i18n/i18n";
import { OnboardingFeaturesView } from "#/onboarding/organization/OnboardingFeaturesView";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

interface Props {
  show: boolean;
  onClose: () => void;
}

/** Presents the features that were chosen for the organization's industry. Mounting it already marks it as shown. */
export function OnboardingFeaturesSheet({ show, onClose }: Props) {
  const { t } = useTranslation();
  const { shouldShowFeaturesSheet, updateOnboardingState } = useOnboardingState();
  const organization = useOrganizationFormQuery().data?.me?.organization;

  useEffect(() => {
    // The check ends the cycle: the update changes the flag, the effect runs again, and then finds
    // nothing to do.
    if (shouldShowFeaturesSheet) updateOnboardingState({ shouldShowFeaturesSheet: false });
  }, [shouldShowFeaturesSheet, updateOnboardingState]);

  // This has to stay below the hooks. The flag is therefore reset even while the organization is
  // still loading.
  if (!organization) return null;
  return (
    <ScrollingSheet
      show={show}
      label={t("onboarding::titles.onboardingFeatures")}
      closeButton={null}
      renderHeader={({ onCloseSheet }) => <SheetHeader style={styles.header} onDone={onCloseSheet} />}
      onClose={onClose}
    >
      {() => <OnboardingFeaturesView industry={organization.industry?.id} />}
    </ScrollingSheet>
  );
}

const styles = StyleSheet.create({ header: { paddingHorizontal: 2 * baseUnit } });
