/*
 * Draws the bottom sheet in which people are chosen to join a conversation. It keeps no state:
 * whether anyone is selected and whether a submission is running come in as props, and the list to
 * choose from comes in as children. Both header actions run the caller's callback and then close
 * the sheet.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { NAV_BAR_HEIGHT } from "#/ui/containers/screenHeights";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";
import { MAX_SHEET_HEIGHT } from "#/ui/sheets/sheetMeasures";

interface Props {
  show: boolean;
  hasSelection: boolean;
  submitting: boolean;
  onCancel: () => void;
  onDone: () => void;
  onClose: () => void;
  children: ReactNode;
}

export function ConversationAddMembersSheet({
  show,
  hasSelection,
  submitting,
  onCancel,
  onDone,
  onClose,
  children,
}: Props) {
  const { t } = useTranslation();
  const title = t("conversations::actions.addMembers");

  return (
    <BottomSheet
      show={show}
      label={title}
      height={MAX_SHEET_HEIGHT - NAV_BAR_HEIGHT}
      enableContentPadding={false}
      closeButton={null}
      onClose={onClose}
    >
      {({ onCloseSheet }) => {
        // The action runs first and isn't awaited, so a submission is still going on while the
        // sheet closes. The caller therefore has to keep whatever the submission needs outside the
        // sheet.
        const andClose = (action: () => void) => () => {
          action();
          void onCloseSheet();
        };
        return (
          <>
            <SheetHeader
              style={styles.header}
              title={title}
              disabled={!hasSelection}
              isLoading={submitting}
              onCancel={andClose(onCancel)}
              onDone={andClose(onDone)}
            />
            {children}
          </>
        );
      }}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ header: { marginHorizontal: 2 * baseUnit } });
