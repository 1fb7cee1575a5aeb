import { useFragment } from "@apollo/client/react";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { UserAssigneeFragmentDoc } from "#/people/shared/UserAssigneeFragment.generated";
import { baseUnit } from "#/theme/Dimensions";
import { Veil } from "#/ui/containers/ScreenLock";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";
import { FollowerListPicker } from "#/workorders/details/entries/FollowerListPicker";

type EntrySheetStep = "UserSelect" | "TypeSelect" | "Inputs";

interface Props {
  titles: Record<EntrySheetStep, string>;
  firstStep: EntrySheetStep;
  mayPickUser: boolean;
  userId?: number;
  userHeight: number;
  typePicker: ReactNode;
  typeHeight: number;
  /** The last step. Without it, the kind is all that is asked for. */
  children: ReactNode;
  isValid: boolean;
  attachments?: ClientAttachment[];
  onPickUser: (userId: number) => void;
  /** Says whether the entry was taken. If not, the sheet stays open. */
  onSubmit: () => Promise<boolean>;
  onClose: () => void;
}

/** How time and costs are entered: for whom, of which kind, and how much. It is open while it is there. */
export function EntrySheet({ titles, mayPickUser, userId, children, ...props }: Props) {
  const { t } = useTranslation();
  const [chosenStep, setStep] = useState(props.firstStep);
  // A draft that is discarded takes its person along.
  const step = mayPickUser && !userId ? "UserSelect" : chosenStep;
  const { submit, submitting, isUploading, canSubmit } = useSubmission({ attachments: props.attachments });

  // The office would book on itself what the crew has written down, and the next one at a shared tablet on the last.
  const { data: person } = useFragment({
    fragment: UserAssigneeFragmentDoc,
    from: userId ? { __typename: "User", id: userId } : null,
  });
  const owner = (
    <ThemedText color="textDefault" size="Normal" weight="Medium" textAlign="center" style={styles.owner}>
      {getFullName(person)}
    </ThemedText>
  );

  const earlierSteps: Partial<Record<EntrySheetStep, EntrySheetStep>> = {
    TypeSelect: mayPickUser ? "UserSelect" : undefined,
    Inputs: "TypeSelect",
  };
  const earlier = earlierSteps[step];
  // While the entry is being saved, the way back leads out of the sheet.
  const goBack = earlier && !submitting ? () => setStep(earlier) : undefined;

  function renderStep(close: () => Promise<void>) {
    const header = {
      style: styles.header,
      title: titles[step],
      doneText: t("actions.next"),
      ...(goBack ? { cancelText: t("actions.back"), onCancel: goBack } : { onCancel: () => void close() }),
    };
    const finish = {
      doneText: t("actions.done"),
      disabled: !props.isValid || !canSubmit,
      isLoading: submitting || isUploading,
      onDone: () => void submit(async () => (await props.onSubmit()) && close()),
    };
    if (step === "UserSelect")
      return (
        <>
          <BottomSheet.Header {...header} disabled={!userId} onDone={() => setStep("TypeSelect")} />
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
          <BottomSheet.Header {...header} {...(children ? { onDone: () => setStep("Inputs") } : finish)} />
          {owner}
          {props.typePicker}
        </>
      );
    return (
      <>
        <BottomSheet.Header {...header} {...finish} />
        {owner}
        <View style={styles.inputs}>
          {children}
          {submitting && <Veil />}
        </View>
      </>
    );
  }

  return (
    <BottomSheet
      show
      label={titles[step]}
      height={step === "UserSelect" ? props.userHeight : props.typeHeight}
      enableDynamicHeight={step === "Inputs"}
      enableContentPadding={false}
      closeOnDragDown={step !== "UserSelect"}
      hasFiles={!!props.attachments?.length}
      closeButton={null}
      onBack={goBack}
      onClose={props.onClose}
    >
      {({ onCloseSheet }) => renderStep(onCloseSheet)}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: baseUnit },
  owner: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: baseUnit },
  inputs: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: 3 * baseUnit },
});
