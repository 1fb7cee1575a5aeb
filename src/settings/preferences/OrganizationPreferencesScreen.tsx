import { use, useState } from "react";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IEditOrganizationInput } from "#/data/schema.generated";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { AuthUserRefetchContext, useAuthUserRole } from "#/session/AuthUserContext";
import { CurrencySheet } from "#/settings/preferences/CurrencySheet";
import { DateFormatPreferenceSheet } from "#/settings/preferences/DateFormatPreferenceSheet";
import { EditOrganizationLocalizationDocument } from "#/settings/preferences/EditOrganizationLocalization.generated";
import { OrganizationSettingsList } from "#/settings/preferences/OrganizationSettingsList";
import { useEditOrganizationMutation } from "#/settings/shared/useEditOrganizationMutation";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.organization.settings.general">;

export function OrganizationPreferencesScreen({ componentId, showcasedSettings }: Props) {
  const { data, ...query } = useOrganizationFormQuery();
  const localization = useAuthUserRole().organization?.localizationInformation;
  const refetchAuthUser = use(AuthUserRefetchContext);
  const editOrganization = useEditOrganizationMutation();
  const editLocalization = saveInTurn(useZLMutation(EditOrganizationLocalizationDocument));
  const { submitting, submit } = useSubmission();
  const [lastChangedId, setLastChangedId] = useState<string>();
  const [sheet, setSheet] = useState<"dateFormat" | "currency">();
  const organization = data?.me?.organization;
  const hideSheet = () => setSheet(undefined);

  async function saveSetting(id: string, isOn: boolean) {
    if (!organization) return;
    setLastChangedId(id);
    const input = {
      organizationId: organization.id,
      organization: { settings: [{ id, value: isOn ? "checked" : "" }] },
    };
    await runSingleMutation(editOrganization({ variables: { input } }));
  }

  function saveLocalization(
    localizationInformation: IEditOrganizationInput["localizationInformation"],
    analyticsProperties: Record<string, string>,
  ) {
    if (!organization) return;
    const input = { organizationId: organization.id, organization: {}, localizationInformation };
    Analytics.trackMutation("organization.edit.properties", analyticsProperties);
    void runSingleMutation(editLocalization({ variables: { input } }), {
      // The query reports its own failure.
      onSuccess: () => void refetchAuthUser().catch(() => {}),
    });
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        organization && (
          <>
            <OrganizationSettingsList
              showcasedSettings={showcasedSettings}
              settings={organization.settings ?? []}
              dateFormatLocale={localization?.dateFormatLocale}
              savingId={submitting ? lastChangedId : undefined}
              onSettingChange={(id, isOn) => void submit(() => saveSetting(id, isOn))}
              onShowDateFormatSheet={() => setSheet("dateFormat")}
              onShowCurrencySheet={() => setSheet("currency")}
              onRefetch={query.refetch}
            />
            <CurrencySheet
              componentId={componentId}
              show={sheet === "currency"}
              onPick={(currency) => saveLocalization({ currency }, { currency })}
              onClose={hideSheet}
            />
            <DateFormatPreferenceSheet
              show={sheet === "dateFormat"}
              dateFormatLocale={localization?.dateFormatLocale}
              onChange={(dateFormat) => saveLocalization({ dateFormatLocale: dateFormat }, { dateFormat })}
              onClose={hideSheet}
            />
          </>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
