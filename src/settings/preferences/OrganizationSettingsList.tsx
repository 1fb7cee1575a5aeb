import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { getDateFormatFromLocaleCode } from "#/i18n/dateStyles";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { ShowcasedSettings } from "#/layouts/props/settings";
import { SettingsPage } from "#/settings/layout/SettingsPage";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { ValueRow } from "#/settings/preferences/ValueRow";
import type { IOrganizationFormOrganizationFragment } from "#/settings/shared/OrganizationFormOrganization.generated";
import { CodeScanIcon } from "#/theme/icons/barIcons";
import type { IconComponent } from "#/theme/icons/Icon";
import { Spacer } from "#/ui/containers/Spacer";
import { CalendarIcon, ClockIcon } from "#/ui/icons/actions";
import { MetersIcon, PartsInventoryIcon, PriceIcon, VendorsIcon } from "#/ui/icons/entities";
import { Section } from "#/ui/rows/Section";
import { SwitchRow } from "#/ui/rows/SwitchRow";
import { ThemedText } from "#/ui/text/ThemedText";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

const { GENERAL, ADVANCED } = ShowcasedSettings;

/** Settings that aren't named here are shown nowhere. */
const places: Record<string, { screen: ShowcasedSettings; icon?: IconComponent }> = {
  WORK_ORDER_VISIBILITY: { screen: GENERAL },
  BARCODE_GENERATION_OPTIONS: { screen: GENERAL },
  VENDOR_MODULE_ENABLED: { screen: ADVANCED, icon: VendorsIcon },
  BARCODE_MODULE_ENABLED: { screen: ADVANCED, icon: CodeScanIcon },
  PARTS_INVENTORY_MODULE_ENABLED: { screen: ADVANCED, icon: PartsInventoryIcon },
  WORK_ORDER_TIME_ENABLED: { screen: ADVANCED, icon: ClockIcon },
  WORK_ORDER_EXPENDITURE_ENABLED: { screen: ADVANCED, icon: PriceIcon },
  METER_MODULE_ENABLED: { screen: ADVANCED, icon: MetersIcon },
};

interface Props {
  showcasedSettings: ShowcasedSettings;
  settings: NonNullable<IOrganizationFormOrganizationFragment["settings"]>;
  dateFormatLocale?: string | null;
  /** The setting that is being saved. Meanwhile nothing can be touched. */
  savingId?: string;
  onSettingChange: (id: string, isOn: boolean) => void;
  onShowDateFormatSheet: () => void;
  onShowCurrencySheet: () => void;
  onRefetch: () => Promise<unknown>;
}

export function OrganizationSettingsList({
  showcasedSettings,
  settings,
  dateFormatLocale,
  savingId,
  ...on
}: Props) {
  const { t, i18n } = useTranslation();
  const { currency, currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const shown = settings.filter(({ id }) => places[id]?.screen === showcasedSettings);
  return (
    <SettingsPage onRefetch={on.onRefetch}>
      <View style={savingId !== undefined && styles.untouchable}>
        {showcasedSettings === GENERAL && (
          <SettingsSection>
            <ValueRow
              icon={CalendarIcon}
              label={t("dates::dateFormat")}
              value={getDateFormatFromLocaleCode(i18n, dateFormatLocale || "en-US")}
              onPress={on.onShowDateFormatSheet}
            />
            <ValueRow
              icon={PriceIcon}
              label={t("currencies::currency")}
              value={`${currency} (${currencySymbol})`}
              onPress={on.onShowCurrencySheet}
            />
          </SettingsSection>
        )}
        <SettingsSection title={t("settings")} unboxed={shown.length === 0}>
          {shown.map(({ id, label, description, value }, index) => (
            <Fragment key={id}>
              {index > 0 && <Section.BorderSeparator />}
              <Spacer.Small />
              <SwitchRow
                icon={places[id]?.icon}
                label={label}
                text={
                  description && (
                    <ThemedText color="textDefault" size="Smaller">
                      <TokenizedTextView {...description} />
                    </ThemedText>
                  )
                }
                value={value === "checked"}
                loading={id === savingId}
                onValueChange={(isOn) => on.onSettingChange(id, isOn)}
              />
              <Spacer.Small />
            </Fragment>
          ))}
        </SettingsSection>
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: "none" },
});
