import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { useLayout } from "#/ui/hooks/useLayout";
import { CloseIcon } from "#/ui/icons/actions";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ModalSheet, type ModalSheetProps } from "#/ui/sheets/ModalSheet";
import { SheetControl } from "#/ui/sheets/SheetControl";
import { SheetHeader } from "#/ui/sheets/SheetHeader";
import { BOTTOM_SHEET_HEIGHTS, DRAG_ICON_HEIGHT } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

export interface BottomSheetProps extends Pick<ModalSheetProps, "label" | "hasFiles" | "onBack"> {
  /** Opens the sheet. Set it to false in `onClose`. */
  show: boolean;
  /**
   * Await `onCloseSheet` before you navigate or open the next sheet. Hand on a chosen value without waiting: the screen
   * below can be tapped before `onCloseSheet` resolves.
   */
  children: (sheet: { onCloseSheet: () => Promise<void> }) => ReactNode;
  /** Only without `enableDynamicHeight`. */
  height?: number;
  /** The sheet is as high as its content. */
  enableDynamicHeight?: boolean;
  /** true by default; only with `enableDynamicHeight`. */
  enableContentPadding?: boolean;
  /** true by default: the sheet can be dragged down from anywhere. Otherwise only by its top. */
  closeOnDragDown?: boolean;
  /** Replaces the cross; null for none. */
  closeButton?: ReactNode;
  onClose?: () => void;
}

/** Smaller changes of the content leave the sheet's height alone: one measurement must not set off the next. */
const HEIGHT_TOLERANCE = 4;

export function BottomSheet({
  show,
  children,
  height = BOTTOM_SHEET_HEIGHTS.DEFAULT,
  enableDynamicHeight = false,
  enableContentPadding = true,
  closeOnDragDown = true,
  closeButton,
  label,
  hasFiles,
  onBack,
  onClose,
}: BottomSheetProps) {
  const { t } = useTranslation();
  const [control] = useState(() => new SheetControl());
  const [wasShown, setWasShown] = useState(show);
  const [isOpen, setOpen] = useState(show);
  const [opening, setOpening] = useState(0);
  const [contentHeight, setContentHeight] = useState<number>();
  const scrollView = useLayout();

  if (show !== wasShown) {
    setWasShown(show);
    if (show) {
      setOpen(true);
      setOpening(opening + 1);
    }
  }
  useEffect(() => {
    if (show) control.opened(opening);
    else void control.close();
  }, [show, opening, control]);

  if (!isOpen) return null;
  const content = show && children({ onCloseSheet: () => control.close(opening) });
  return (
    <ModalSheet
      ref={control.attach}
      label={label}
      height={enableDynamicHeight ? contentHeight : height}
      dragOnTopOnly={!closeOnDragDown}
      hasFiles={hasFiles}
      onBack={onBack}
      onClosed={() => {
        setOpen(false);
        onClose?.();
        control.closed();
      }}
    >
      {enableDynamicHeight ? (
        <ScrollView
          // It scrolls only if the keyboard or a small window leaves too little room. Else a drag moves the sheet.
          scrollEnabled={
            contentHeight !== undefined && contentHeight - DRAG_ICON_HEIGHT > scrollView.height + 1
          }
          showsVerticalScrollIndicator={false}
          nestedScrollEnabled
          onLayout={scrollView.onLayout}
          onContentSizeChange={(_width, measured) => {
            const wanted = Math.ceil(measured) + DRAG_ICON_HEIGHT;
            setContentHeight((held) =>
              held === undefined || Math.abs(wanted - held) > HEIGHT_TOLERANCE ? wanted : held,
            );
          }}
        >
          <View style={enableContentPadding && styles.padding}>{content}</View>
        </ScrollView>
      ) : (
        content
      )}
      {closeButton !== null && (
        <Touchable
          style={styles.close}
          aria-label={t("common::actions.close")}
          onPress={() => void control.close()}
        >
          {closeButton ?? (
            <View style={styles.cross}>
              <CloseIcon size={16} fill={Colors.iconDefault} />
            </View>
          )}
        </Touchable>
      )}
    </ModalSheet>
  );
}

interface InputLabelProps {
  optional?: boolean;
  children: ReactNode;
}

function InputLabel({ optional = false, children }: InputLabelProps) {
  const { t } = useTranslation();
  return (
    <ThemedText color="textDefault" size="Normal" weight="Normal" style={styles.inputLabel}>
      {children}
      {optional && ` (${t("common::optional")})`}
    </ThemedText>
  );
}

function Content({ children }: { children?: ReactNode }) {
  return <View style={styles.content}>{children}</View>;
}

BottomSheet.Content = Content;
BottomSheet.Header = SheetHeader;
BottomSheet.Input = BorderedTextInput;
BottomSheet.InputLabel = InputLabel;

const styles = StyleSheet.create({
  padding: { paddingHorizontal: 1.5 * baseUnit },
  content: { flex: 1, paddingVertical: 3 * baseUnit },
  inputLabel: { marginVertical: 1.5 * baseUnit },
  close: { position: "absolute", top: 0, right: 0 },
  cross: { padding: 2 * baseUnit },
});
