import { useState } from "react";
import { View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Veil } from "#/ui/containers/ScreenLock";
import { Spacer } from "#/ui/containers/Spacer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

interface Props {
  show: boolean;
  defaultValue?: string;
  title: string;
  placeholder: string;
  /** Resolves to whether the entity was created. Only then does the sheet close. */
  onSubmit: (name: string) => Promise<boolean>;
  /** May be called twice. */
  onClose: () => void;
}

/** Creates an entity from its name alone. */
export function QuickCreateSheet({ show, defaultValue = "", title, placeholder, onSubmit, onClose }: Props) {
  const { t } = useTranslation();
  const { submitting, submit } = useSubmission();
  const [name, setName] = useState(defaultValue);
  const [wasShown, setWasShown] = useState(show);
  if (show !== wasShown) {
    setWasShown(show);
    if (show) setName(defaultValue);
  }

  return (
    <BottomSheet
      show={show}
      label={title}
      closeButton={null}
      enableDynamicHeight
      enableContentPadding={false}
      onClose={onClose}
    >
      {({ onCloseSheet }) => (
        <PaddedContainer>
          <SheetHeader
            title={title}
            cancelText={t("actions.cancel")}
            doneText={t("actions.create")}
            disabled={submitting || name.trim() === ""}
            isLoading={submitting}
            onCancel={onClose}
            onDone={() => void submit(async () => (await onSubmit(name)) && onCloseSheet())}
          />
          <Spacer />
          <View>
            <UnderlineTextInput autoFocus placeholder={placeholder} value={name} onChangeText={setName} />
            {submitting && <Veil />}
          </View>
          <Spacer />
        </PaddedContainer>
      )}
    </BottomSheet>
  );
}
