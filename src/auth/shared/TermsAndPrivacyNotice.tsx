import { StyleSheet } from "react-native";
import { env } from "#/config/environment";
import { useTranslation } from "#/i18n/i18n";
import { Trans } from "#/i18n/Trans";
import { PressableText } from "#/platform/controls/PressableText";
import { openAddress } from "#/platform/links/openAddress";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ThemedText } from "#/ui/text/ThemedText";

export function TermsAndPrivacyNotice() {
  const { t } = useTranslation();
  return (
    <ThemedText
      color="textSupporting"
      size="Tiny"
      lineHeightMultiple={1.4}
      textAlign="center"
      style={styles.notice}
    >
      <Trans
        i18nKey="auth::termsAndConditions"
        components={{
          termsOfServiceLink: <Link text={t("auth::termsOfService")} address={env.termsOfService} />,
          privacyPolicyLink: <Link text={t("auth::privacyPolicy")} address={env.privacyPolicy} />,
        }}
      />
    </ThemedText>
  );
}

interface LinkProps {
  text: string;
  address: string;
}

function Link({ text, address }: LinkProps) {
  return (
    <PressableText role="link" onPress={() => void openAddress(address)} style={styles.link}>
      {text}
    </PressableText>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 2 * baseUnit, marginBottom: baseUnit },
  link: { fontWeight: Fonts.weightSemiBold, textDecorationLine: "underline" },
});
