import { useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import type { ComponentProps } from "#/platform/navigation/types";
import {
  OrganizationEditForm,
  type OrganizationFormValues,
} from "#/settings/organization/OrganizationEditForm";
import { useEditOrganizationMutation } from "#/settings/shared/useEditOrganizationMutation";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function OrganizationEditScreen({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { data, ...query } = useOrganizationFormQuery();
  const editOrganization = useEditOrganizationMutation();
  const [form, setForm] = useState<Partial<OrganizationFormValues>>({});
  const [banner, setBanner] = useState<BannerRecord>();
  const [isUploading, setUploading] = useState(false);
  const organization = data?.me?.organization;
  const values = { name: organization?.name ?? "", img: organization?.img ?? "", ...form };

  async function update() {
    if (!organization) return;
    const input = { organizationId: organization.id, organization: form };
    await runSingleMutation(editOrganization({ variables: { input } }), {
      requires: "organization",
      onError: showErrorAlert,
      onSuccess() {
        setForm({});
        setBanner(BannerContainer.makeSuccess(t("organization-settings::organizationUpdated")));
      },
    });
  }

  const { getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitForm",
    isEdit: true,
    isDisabled: isUploading || Object.keys(form).length === 0,
    errors: { name: values.name.trim() ? null : t("errors.orgName") },
    onSubmit: update,
  });

  function change(changes: Partial<OrganizationFormValues>) {
    setForm((current) => ({ ...current, ...changes }));
    setBanner(undefined);
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        organization && (
          <BannerContainer banner={banner}>
            <OrganizationEditForm
              values={values}
              nameError={getError("name")}
              onFormChange={change}
              onUploadingChange={setUploading}
            />
          </BannerContainer>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
