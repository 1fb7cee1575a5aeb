import { useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { RejectWorkRequestDocument } from "#/requests/details/RejectWorkRequest.generated";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { SectionTitle } from "#/ui/rows/Section";

type Props = ScreenProps["screens.workrequest.reject"] & ComponentProps;

/** A reviewer declines here, and the one who asked cancels. */
export function WorkRequestRejectScreen({ componentId, workRequestId }: Props) {
  const { t } = useTranslation();
  const [note, setNote] = useState("");
  const { submit } = useSubmission();
  const [rejectWorkRequest] = useZLMutation(RejectWorkRequestDocument);

  async function reject() {
    const run = await runSingleMutation(
      componentId,
      "workrequest.reject",
      rejectWorkRequest({ variables: { input: { note, workRequestId } } }),
    );
    if (run.success) await navigation.pop(componentId);
    else showMutationFailure(run);
  }
  useNavigationButtonPress(() => void submit(reject), componentId, "RejectWorkRequest");

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <Spacer.Small />
        <SectionTitle>{t("work-requests-details::rejectScreen.title")}</SectionTitle>
        <PaddedContainer>
          <DescriptionInput
            autoFocus
            placeholder={t("work-requests-details::rejectScreen.placeholder")}
            value={note}
            onChangeText={setNote}
          />
        </PaddedContainer>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
