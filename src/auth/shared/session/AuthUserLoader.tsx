import { useEffect } from "react";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { persistor } from "#/data/store/store";
import { EntityLabelsProvider } from "#/i18n/organization/EntityLabelsProvider";
import { EntityTitlePlaceholdersProvider } from "#/i18n/organization/EntityTitlePlaceholdersProvider";
import { getOnboardingRoot } from "#/layouts/onboarding";
import { setOnboardingRoot, setTabsRoot } from "#/layouts/roots";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { OrganizationFlagsProviderContainer } from "#/session/providers/OrganizationFlagsProviderContainer";
import { OrganizationPermissionsProviderContainer } from "#/session/providers/OrganizationPermissionsProviderContainer";
import { OrganizationExperimentalsProviderContainer } from "#/session/providers/OrganizationExperimentalsProviderContainer";
import { RequiredFieldsProviderContainer } from "#/session/providers/RequiredFieldsProviderContainer";
import { WorkOrderPriorityLabelsProviderContainer } from "#/session/providers/WorkOrderPriorityLabelsProviderContainer";
import { formatAuthUserFromGql, isMessagingDenied } from "#/session/signedInUser";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/** The root until it is known which root the signed-in person needs. Meanwhile it fetches what the tabs will use. */
export function AuthUserLoader({ componentId }: ComponentProps) {
  return (
    <OrganizationFlagsProviderContainer>
      <OrganizationPermissionsProviderContainer>
        <OrganizationExperimentalsProviderContainer>
          <EntityLabelsProvider fetchPolicy="cache-and-network">
            <EntityTitlePlaceholdersProvider>
              <WorkOrderPriorityLabelsProviderContainer>
                <RequiredFieldsProviderContainer>
                  <Loader componentId={componentId} />
                </RequiredFieldsProviderContainer>
              </WorkOrderPriorityLabelsProviderContainer>
            </EntityTitlePlaceholdersProvider>
          </EntityLabelsProvider>
        </OrganizationExperimentalsProviderContainer>
      </OrganizationPermissionsProviderContainer>
    </OrganizationFlagsProviderContainer>
  );
}

function Loader({ componentId }: ComponentProps) {
  const { data, ...query } = useZLQuery(AuthUserProviderQueryDocument);
  const me = data?.me;

  useEffect(() => {
    if (!me) return;
    // Once it is false, a link has opened something, or a newer answer is there.
    let isWanted = true;
    saveAuthUser(formatAuthUserFromGql(me));
    // The device may have had a token, but no record of its person.
    void persistor.open(me.id).then(() => isWanted && openRootOf(me, query.loading));
    return () => {
      isWanted = false;
    };
  }, [me, query.loading]);

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => (data || query.loading) && <CenteredLoader />}
    </StandardQueryHandlerContainer>
  );
}

/** A cached answer without an organization may be out of date, so only the service's own answer opens onboarding. */
function openRootOf(me: IAuthUserProviderUserFragment, loading: boolean): void {
  if (me.organization?.role) {
    void setTabsRoot({ authOrganization: me.organization, hideMessagingTab: isMessagingDenied(me) });
  } else if (!loading) {
    void setOnboardingRoot(getOnboardingRoot("CREATE_ORGANIZATION"));
  }
}
