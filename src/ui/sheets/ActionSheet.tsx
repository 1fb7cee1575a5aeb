import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import type { ActionSheetOptions } from "#/ui/sheets/ActionSheetProvider";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  request: ActionSheetOptions;
  show: boolean;
  /** Receives the index of the chosen option; undefined if there is none. */
  onClose: (index: number | undefined) => void;
}

export function ActionSheet({ request, show, onClose }: Props) {
  const chosen = useRef<number>(undefined);

  const choose = (index: number, onCloseSheet: () => Promise<void>) => {
    chosen.current ??= index;
    void onCloseSheet();
  };
  const close = () => {
    const index = chosen.current ?? request.cancelButtonIndex;
    chosen.current = undefined;
    onClose(index);
  };

  return (
    <BottomSheet
      label={request.title}
      show={show}
      enableDynamicHeight
      enableContentPadding={false}
      closeButton={null}
      onClose={close}
    >
      {({ onCloseSheet }) => (
        <>
          {(request.title || request.message) && (
            <View style={styles.heading}>
              {request.title && (
                <ThemedText role="heading" color="textSupporting" size="Small" weight="SemiBold">
                  {request.title}
                </ThemedText>
              )}
              {request.message && (
                <ThemedText color="textSupporting" size="Smaller">
                  {request.message}
                </ThemedText>
              )}
            </View>
          )}
          {request.options.map((label, index) => (
            <Touchable
              // Labels may be alike.
              key={index}
              underlayColor={Colors.backgroundShadeLegacy}
              activeOpacity={1}
              style={[styles.option, index === request.cancelButtonIndex && styles.cancel]}
              onPress={() => choose(index, onCloseSheet)}
            >
              <ThemedText size="Normal" color={getColor(request, index)}>
                {label}
              </ThemedText>
            </Touchable>
          ))}
        </>
      )}
    </BottomSheet>
  );
}

function getColor({ cancelButtonIndex, destructiveButtonIndex }: ActionSheetOptions, index: number) {
  if (index === destructiveButtonIndex) return "danger";
  return index === cancelButtonIndex ? "textSupporting" : "textDefault";
}

const styles = StyleSheet.create({
  heading: {
    gap: 0.5 * baseUnit,
    paddingHorizontal: 3 * baseUnit,
    paddingBottom: 1.5 * baseUnit,
  },
  option: {
    minHeight: 6.5 * baseUnit,
    justifyContent: "center",
    paddingVertical: baseUnit,
    paddingHorizontal: 3 * baseUnit,
  },
  cancel: { borderTopWidth: borderWidth, borderTopColor: Colors.borderDefault },
});
