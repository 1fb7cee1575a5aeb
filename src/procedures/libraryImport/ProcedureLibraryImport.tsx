import { useRef, useState } from "react";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { routeInApp } from "#/layouts/routing/routeInApp";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import type { IGplImportMultiOrgQuery } from "#/procedures/libraryImport/GplImportMultiOrgQuery.generated";
import { ImportProcedureFromGplDocument } from "#/procedures/libraryImport/ImportProcedureFromGpl.generated";
import { ProcedureLibraryImportOrganizationSheet } from "#/procedures/libraryImport/ProcedureLibraryImportOrganizationSheet";
import {
  type ImportedProcedure,
  ProcedureLibraryImportResultView,
} from "#/procedures/libraryImport/ProcedureLibraryImportResultView";
import { forgetGplImport } from "#/procedures/shared/checkForGplProcedureUid";
import { LogoLoadingView } from "#/ui/feedback/LogoLoadingView";
import { useSubmission } from "#/ui/hooks/useSubmission";

interface Props {
  uid: string;
  me: NonNullable<IGplImportMultiOrgQuery["me"]>;
  goHome: () => Promise<void>;
}

/** With several organizations the question itself says where the person may. */
const mayImport = ({ organization, organizations }: Props["me"]): boolean =>
  organizations.length > 1 || !!organization?.permissions?.procedureTemplates?.create;

/** Any page can hold a link that leads here, so nothing is imported before the person has agreed. */
export function ProcedureLibraryImport({ uid, me, goHome }: Props) {
  const [importProcedure] = useZLMutation(ImportProcedureFromGplDocument);
  const { submit, submitting } = useSubmission();
  const [isAllowed] = useState(() => mayImport(me));
  const [isAsking, setAsking] = useState(isAllowed);
  const hasStarted = useRef(false);
  const [procedureData, setProcedureData] = useState<ImportedProcedure>();

  async function send(organizationId: number) {
    hasStarted.current = true;
    const run = await runSingleMutation(
      importProcedure({ variables: { input: { organizationIds: [organizationId], uid } } }),
      { onError: null },
    );
    const answer = run.success ? run.data : run.refusal;
    if (answer) await forgetGplImport();
    const template = answer?.formTemplates?.[0];
    if (!template) {
      const message = run.success ? defaultError.error : run.errorMessage;
      return showAlert("An error occurred", message, [{ text: "OK", onPress: () => void goHome() }]);
    }
    Analytics.trackMutation("procedure.importFromGpl");
    setProcedureData({
      id: template.id,
      title: template.title,
      organizationId: template.organization?.id ?? 0,
      alreadyExists: !!answer.alreadyExists,
    });
  }

  const importInto = (organizationId: number) => void submit(() => send(organizationId));
  const decline = () => void forgetGplImport().then(goHome);

  async function open({ id, organizationId }: ImportedProcedure) {
    await goHome();
    routeInApp({ type: "PROCEDURE", procedureId: id, organizationId });
  }

  if (procedureData || !isAllowed) {
    return (
      <ProcedureLibraryImportResultView
        procedureData={procedureData}
        onNavigateToProcedure={(procedure) => void open(procedure)}
        onNavigateHome={decline}
      />
    );
  }
  return (
    <>
      <LogoLoadingView />
      <ProcedureLibraryImportOrganizationSheet
        organizations={me.organizations}
        show={isAsking}
        isSubmitting={submitting}
        onSubmit={importInto}
        onClose={() => {
          setAsking(false);
          if (!hasStarted.current) decline();
        }}
      />
    </>
  );
}
