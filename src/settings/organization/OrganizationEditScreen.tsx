import { useState } from "react";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { inOrganization } from "#/data/store/createFormSlice";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import type { ComponentProps } from "#/platform/navigation/types";
import {
  OrganizationEditForm,
  type OrganizationFormValues,
} from "#/settings/organization/OrganizationEditForm";
import type { IOrganizationFormQuery } from "#/settings/shared/OrganizationFormQuery.generated";
import { useEditOrganizationMutation } from "#/settings/shared/useEditOrganizationMutation";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const toForm = ({ me }: IOrganizationFormQuery) =>
  me?.organization && { name: me.organization.name, img: me.organization.img ?? "" };

export function OrganizationEditScreen({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { data, ...query } = useOrganizationFormQuery();
  const editOrganization = useEditOrganizationMutation();
  const { saveDraft, ...draft } = useDraft(
    getOtherForms<OrganizationFormValues>(),
    inOrganization("organization", getCurrentOrganizationId()),
  );
  const [banner, setBanner] = useState<BannerRecord>();
  const [isUploading, setUploading] = useState(false);
  const organization = data?.me?.organization;
  const { form, onChangeForm, sendMerged } = useMergedDraft(draft, { data, ...query }, toForm);
  const values = { name: "", img: "", ...(data && toForm(data)), ...form };

  async function update() {
    if (!organization) return;
    const pending = sendMerged((changes) =>
      editOrganization({
        variables: { input: { organizationId: organization.id, organization: changes } },
      }),
    );
    const saved = await saveDraft(runSingleMutation(pending));
    if (!saved) return;
    onChangeForm(null);
    setBanner(BannerContainer.makeSuccess(t("organization-settings::organizationUpdated")));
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
    onChangeForm(changes);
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
