import { useState } from "react";
import type { OnError } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import { TeamFormFields, type TeamFormValues } from "#/people/teams/form/TeamFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";

interface Props {
  componentId: string;
  isEdit: boolean;
  defaultForm: TeamFormValues;
  form: Partial<TeamFormValues>;
  onChangeForm: (update: (old: Partial<TeamFormValues>) => Partial<TeamFormValues>) => void;
  /** Sends the draft, and closes the form after a success. */
  onSubmit: (onError: OnError) => Promise<unknown>;
}

export function TeamForm({ componentId, isEdit, defaultForm, form, onChangeForm, onSubmit }: Props) {
  const { t } = useTranslation();
  const [isUploading, setUploading] = useState(false);
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);
  const values = { ...defaultForm, ...form };

  const { getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitTeamForm",
    isEdit,
    isDisabled: isUploading || (isEdit && Object.keys(form).length === 0),
    errors: { name: values.name.trim() ? null : t("teams-form::errors.name") },
    onSubmit() {
      setBanner(null);
      return onSubmit(tellFailure);
    },
  });

  return (
    <BannerContainer banner={banner}>
      <TeamFormFields
        componentId={componentId}
        values={values}
        defaultColor={defaultForm.color}
        nameError={getError("name")}
        onChange={(changes) => {
          setBanner(null);
          onChangeForm(() => changes);
        }}
        onUploadingChange={setUploading}
      />
    </BannerContainer>
  );
}
