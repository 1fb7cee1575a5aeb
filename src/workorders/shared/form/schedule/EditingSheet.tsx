import type { ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

interface Props {
  show: boolean;
  title: string;
  isDoneDisabled: boolean;
  onDone: () => void;
  onClose: () => void;
  children: (onCloseSheet: () => Promise<void>) => ReactNode;
}

/** A sheet with "Cancel" and "Done". Only "Done" hands over what was chosen. */
export function EditingSheet({ show, title, isDoneDisabled, onDone, onClose, children }: Props) {
  const { t } = useTranslation();
  return (
    <ScrollingSheet
      show={show}
      label={title}
      closeButton={null}
      followsEnd
      renderHeader={({ onCloseSheet }) => (
        <PaddedContainer>
          <SheetHeader
            title={title}
            cancelText={t("actions.cancel")}
            doneText={t("actions.done")}
            disabled={isDoneDisabled}
            onCancel={() => void onCloseSheet()}
            onDone={() => {
              onDone();
              void onCloseSheet();
            }}
          />
        </PaddedContainer>
      )}
      onClose={onClose}
    >
      {({ onCloseSheet }) => (
        <>
          <Spacer />
          {children(onCloseSheet)}
          <Spacer />
        </>
      )}
    </ScrollingSheet>
  );
}
