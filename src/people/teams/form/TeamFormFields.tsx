import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { ColorSwatches } from "#/people/colors/ColorSwatches";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { useMultilineInputMaxHeight } from "#/ui/hooks/useMultilineInputMaxHeight";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { MAX_DESCRIPTION_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { endsWithReturn } from "#/ui/inputs/endsWithReturn";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { PictureInput } from "#/ui/pictures/PictureInput";

export type TeamFormValues = Record<"name" | "description" | "color" | "img", string>;

interface Props {
  componentId: string;
  values: TeamFormValues;
  /** The team's colour so far, which may not be one of those offered. */
  defaultColor: string;
  nameError?: string;
  onChange: (changes: Partial<TeamFormValues>) => void;
  onUploadingChange: (isUploading: boolean) => void;
}

export function TeamFormFields({
  componentId,
  values,
  defaultColor,
  nameError,
  onChange,
  onUploadingChange,
}: Props) {
  const { t, labels } = useTexts();
  const placeholder = useEntityTitlePlaceholders().team || t("teams-form::teamName", labels);
  const maxHeight = useMultilineInputMaxHeight();
  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <PictureInput
          type="TEAM"
          color="blue"
          size={128}
          src={values.img || null}
          onChange={({ resizableUrl }) => resizableUrl && onChange({ img: resizableUrl })}
          onUploadingChange={onUploadingChange}
        />
        <PaddedContainer>
          <Spacer />
          <AutoFocusInputProvider componentId={componentId} autoFocus>
            {(inputRef) => (
              <FloatingLabelTextInput
                {...endsWithReturn}
                multiline
                inputRef={inputRef}
                placeholder={placeholder}
                value={values.name}
                errorText={nameError}
                onChangeText={(name) => onChange({ name })}
              />
            )}
          </AutoFocusInputProvider>
          <Spacer />
          <FloatingLabelTextInput
            multiline
            placeholder={t("teams-form::teamDescription", labels)}
            maxLength={MAX_DESCRIPTION_CHAR_LIMIT}
            style={{ minHeight: 80, maxHeight }}
            value={values.description}
            onChangeText={(description) => onChange({ description })}
          />
          <Spacer />
          <ColorSwatches
            title={t("teams-form::actions.selectTeamColor", labels)}
            color={values.color}
            defaultColor={defaultColor}
            onChange={(color) => onChange({ color })}
          />
          <Spacer />
        </PaddedContainer>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
