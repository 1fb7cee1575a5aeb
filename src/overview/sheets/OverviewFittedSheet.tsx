import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLayout } from "#/ui/hooks/useLayout";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS, DRAG_ICON_HEIGHT, useMaxSheetHeight } from "#/ui/sheets/sheetMeasures";

const FOOTER_HEIGHT = 40;
/** Smaller differences are ignored: a new height may itself change what is measured. */
const TOLERANCE = 4;

export interface FittedSheet {
  onCloseSheet: () => Promise<void>;
  onContentSizeChange: (width: number, height: number) => void;
}

interface Props {
  show: boolean;
  /** Leaves room for "Show more". */
  hasMore?: boolean;
  renderHeader: (onCloseSheet: FittedSheet["onCloseSheet"]) => ReactNode;
  children: (sheet: FittedSheet) => ReactNode;
  onClose: () => void;
}

/** A sheet around a list that scrolls by itself: as high as the list's content, as far as the window allows. */
export function OverviewFittedSheet({ show, hasMore, renderHeader, children, onClose }: Props) {
  const { DEFAULT } = BOTTOM_SHEET_HEIGHTS;
  const maxHeight = useMaxSheetHeight();
  const header = useLayout();
  const [bodyHeight, setBodyHeight] = useState(0);
  const [height, setHeight] = useState<number>(DEFAULT);

  const needed = Math.ceil(bodyHeight) + DRAG_ICON_HEIGHT + header.height + (hasMore ? FOOTER_HEIGHT : 0);
  const fitting = Math.max(DEFAULT, Math.min(needed, maxHeight));
  if (Math.abs(fitting - height) > TOLERANCE) setHeight(fitting);

  return (
    <BottomSheet show={show} height={height} closeOnDragDown={false} closeButton={null} onClose={onClose}>
      {({ onCloseSheet }) => (
        <>
          <View onLayout={header.onLayout}>{renderHeader(onCloseSheet)}</View>
          <View style={styles.body}>
            {children({ onCloseSheet, onContentSizeChange: (_width, measured) => setBodyHeight(measured) })}
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
