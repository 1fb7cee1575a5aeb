import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { Dimensions } from "#/theme/Dimensions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { FollowerListPicker } from "#/workorders/details/entries/FollowerListPicker";

type EntrySheetStep = "UserSelect" | "TypeSelect" | "Inputs";

interface Props {
  show: boolean;
  titles: Record<EntrySheetStep, string>;
  firstStep: EntrySheetStep;
  /** The first step of later openings. */
  stepAfterReset: EntrySheetStep;
  mayPickUser: boolean;
  userId?: number;
  userHeight: number;
  typePicker: ReactNode;
  typeHeight: number;
  /** The last step. */
  children: ReactNode;
  isValid: boolean;
  attachments?: ClientAttachment[];
  onPickUser: (userId: number) => void;
  /** Says whether the entry was taken. If not, the sheet stays open. */
  onSubmit: () => Promise<boolean>;
  /** Brings back an entry that wasn't taken. The sheet may have been closed meanwhile, which drops its draft. */
  onRestore: () => void;
  onClose: () => void;
}

/** How time and costs are entered: for whom, of which kind, and how much. */
export function EntrySheet({ show, titles, mayPickUser, userId, children, ...props }: Props) {
  const { t } = useTranslation();
  const [chosenStep, setStep] = useState<EntrySheetStep>();
  const step = chosenStep ?? props.firstStep;
  const { submit, submitting, isUploading, canSubmit } = useSubmission({ attachments: props.attachments });
  const openings = useRef(0);
  useEffect(() => {
    if (show) openings.current += 1;
  }, [show]);

  async function send(close: () => Promise<void>) {
    const opening = openings.current;
    const isTaken = await props.onSubmit();
    if (isTaken) await close();
    // If the sheet has been opened again meanwhile, the old entry would mix with the new one.
    else if (opening === openings.current) props.onRestore();
  }

  const header = { style: styles.header, title: titles[step], doneText: t("actions.next") };
  const backTo = (earlier: EntrySheetStep) => ({
    cancelText: t("actions.back"),
    onCancel: () => setStep(earlier),
  });

  function renderStep(close: () => Promise<void>) {
    const cancel = { onCancel: () => void close() };
    if (step === "UserSelect")
      return (
        <>
          <BottomSheet.Header
            {...header}
            {...cancel}
            disabled={!userId}
            onDone={() => setStep("TypeSelect")}
          />
          <FollowerListPicker
            selectedId={userId}
            onPick={(id) => {
              props.onPickUser(id);
              setStep("TypeSelect");
            }}
          />
        </>
      );
    if (step === "TypeSelect")
      return (
        <>
          <BottomSheet.Header
            {...header}
            {...(mayPickUser ? backTo("UserSelect") : cancel)}
            onDone={() => setStep("Inputs")}
          />
          {props.typePicker}
        </>
      );
    return (
      <>
        <BottomSheet.Header
          {...header}
          {...backTo("TypeSelect")}
          doneText={t("actions.done")}
          disabled={!props.isValid || !canSubmit}
          isLoading={submitting || isUploading}
          onDone={() => void submit(() => send(close))}
        />
        <View style={styles.inputs}>{children}</View>
      </>
    );
  }

  return (
    <BottomSheet
      show={show}
      label={titles[step]}
      height={step === "UserSelect" ? props.userHeight : props.typeHeight}
      enableDynamicHeight={step === "Inputs"}
      enableContentPadding={false}
      closeOnDragDown={step !== "UserSelect" && !props.attachments?.length}
      closeButton={null}
      onClose={() => {
        setStep(props.stepAfterReset);
        props.onClose();
      }}
    >
      {({ onCloseSheet }) => renderStep(onCloseSheet)}
    </BottomSheet>
  );
}

const { baseUnit } = Dimensions;
const styles = StyleSheet.create({
  header: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: baseUnit },
  inputs: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: 3 * baseUnit },
});
