import { useState } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { useCreations } from "#/overview/page/useCreations";
import { OverviewCreateSheet } from "#/overview/sheets/OverviewCreateSheet";
import { Fonts } from "#/theme/Fonts";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";

interface Props {
  componentId: string;
  showsLabel: boolean;
}

export function CreateButton({ componentId, showsLabel }: Props) {
  const { t } = useTranslation();
  const [showsSheet, setShowsSheet] = useState(false);
  if (useCreations().length === 0) return null;
  return (
    <>
      <FloatingCreateButton.Button
        text={showsLabel ? t("actions.create") : undefined}
        textStyle={styles.label}
        onPress={() => setShowsSheet(true)}
      />
      <OverviewCreateSheet show={showsSheet} componentId={componentId} onClose={() => setShowsSheet(false)} />
    </>
  );
}

const styles = StyleSheet.create({ label: { fontSize: Fonts.sizeMedium, fontWeight: Fonts.weightMedium } });
