import type { ComponentProps } from "react";
import { ActivityIndicator } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";

export function Loader(props: ComponentProps<typeof ActivityIndicator>) {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      aria-label={t("common::loading")}
      color={isAndroid ? Colors.accent : undefined}
      {...props}
    />
  );
}
