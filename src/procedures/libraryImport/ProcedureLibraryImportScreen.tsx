import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { getOrganizationChoice } from "#/layouts/onboarding";
import { setOnboardingRoot, setTabsRoot } from "#/layouts/roots";
import type { PropsOf } from "#/layouts/screens";
import { GplImportMultiOrgQueryDocument } from "#/procedures/libraryImport/GplImportMultiOrgQuery.generated";
import { ProcedureLibraryImport } from "#/procedures/libraryImport/ProcedureLibraryImport";
import { rememberGplImport } from "#/procedures/shared/checkForGplProcedureUid";
import { isMessagingDenied } from "#/session/signedInUser";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.gpl.importprocedure">;

export function ProcedureLibraryImportScreen({ componentId, gplProcedureUid }: Props) {
  const { t } = useTranslation();
  const { user, organization } = useAuthUserRole();
  const { data, ...query } = useZLQuery(GplImportMultiOrgQueryDocument);
  useDidMount(() => void rememberGplImport(gplProcedureUid));

  const goHome = () =>
    organization
      ? setTabsRoot({ authOrganization: organization, hideMessagingTab: isMessagingDenied(user) })
      : setOnboardingRoot(getOrganizationChoice());

  return (
    <>
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() => data?.me && <ProcedureLibraryImport uid={gplProcedureUid} me={data.me} goHome={goHome} />}
      </StandardQueryHandlerContainer>
      {/* The screen is the whole root: without a connection it would lock people out of their work. */}
      {!data?.me && !query.loading && (
        <BottomButtonBar
          rightButton={
            <Button btnStyle="lightTheme" text={t("actions.close")} onPress={() => void goHome()} />
          }
        />
      )}
    </>
  );
}
