import { StyleSheet } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { useCreations } from "#/overview/page/useCreations";
import { OverviewSheetHeader } from "#/overview/sheets/OverviewSheetHeader";
import { navigation } from "#/platform/navigation/navigation";
import { Fonts } from "#/theme/Fonts";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  show: boolean;
  componentId: string;
  onClose: () => void;
}

export function OverviewCreateSheet({ show, componentId, onClose }: Props) {
  const { t, labels } = useTexts();
  const creations = useCreations();
  return (
    <BottomSheet
      show={show}
      enableDynamicHeight
      enableContentPadding={false}
      closeButton={null}
      onClose={onClose}
    >
      {({ onCloseSheet }) => (
        <>
          <OverviewSheetHeader
            title={t("overview::whatWouldYouLikeToCreate")}
            titleStyle={styles.title}
            onCloseSheet={onCloseSheet}
          />
          <Rows>
            {creations.map(({ label, Icon, getLayout }) => (
              <ActionSectionRow
                key={label}
                icon={Icon}
                iconProps={{ size: 20 }}
                body={
                  <ThemedText color="textDefault" size="Normal" weight="Medium">
                    {labels[label]}
                  </ThemedText>
                }
                showSeparator
                onPress={() => {
                  void onCloseSheet();
                  void navigation.push(componentId, getLayout());
                }}
              />
            ))}
          </Rows>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ title: { fontSize: Fonts.sizeNormal } });
