import { useTranslation } from "#/i18n/i18n";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { SectionTitle } from "#/ui/rows/Section";

interface Props {
  note: string;
  onChangeNote: (note: string) => void;
}

export function WorkRequestRejectView({ note, onChangeNote }: Props) {
  const { t } = useTranslation();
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
            onChangeText={onChangeNote}
          />
        </PaddedContainer>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
