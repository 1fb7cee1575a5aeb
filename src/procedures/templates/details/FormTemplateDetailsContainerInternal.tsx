/*
 * Adds the actions to the details of a loaded template: editing, more information, copying,
 * archiving, starting a work order and updating the open ones. The view only displays the template
 * and reports scrolling, while this component owns the mutations and the navigation. Copying and
 * starting a work order each run through a submission of their own that locks the screen. The
 * banner belongs to the update of open work orders and is shown around everything else.
 */
import { useApolloClient } from "@apollo/client/react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ICopyTemplateType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { quoteString2 } from "#/i18n/quotes";
import { getEditFormTemplate, getFormTemplateDetails, getFormTemplateMoreInfo } from "#/layouts/procedures";
import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { showAlert } from "#/platform/controls/showAlert";
import { useSubject } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { FormTemplateDetailsView } from "#/procedures/templates/details/FormTemplateDetailsView";
import { useUpdateOpenWorkOrders } from "#/procedures/templates/details/useUpdateOpenWorkOrders";
import {
  useArchiveFormTemplateMutation,
  useCopyFormToTemplate,
} from "#/procedures/templates/operations/mutations";
import {
  type FormTemplate,
  loadProcedure,
  whenTemplateSaved,
} from "#/procedures/templates/operations/queries";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { Colors } from "#/theme/Colors";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";

interface Props {
  componentId: string;
  template: FormTemplate;
}

export function FormTemplateDetailsContainerInternal({ componentId, template }: Props) {
  const { t, i18n, labels } = useTexts();
  useSubject(template.title);
  // Permissions that are absent count as not allowed, which hides both work order options and the
  // button at the bottom.
  const canCreateWorkOrders = !!useOrganizationPermissions().workOrders?.create;
  const copyTemplate = useCopyFormToTemplate(template.title);
  const archiveTemplate = useArchiveFormTemplateMutation();
  const client = useApolloClient();
  // Kept apart from the submission below because askToCopy reads its submitting flag, which must
  // tell of a running copy and not of a work order being opened.
  const copying = useSubmission({ locksScreen: true });
  const starting = useSubmission({ locksScreen: true });
  const { banner, updateOpenWorkOrders } = useUpdateOpenWorkOrders(template);

  // The same action serves both directions: the archive flag it receives goes unchanged into the
  // mutation.
  const archiveAction = useArchiveAction(
    {
      name: template.title,
      archivedAt: template.archivedAt,
      deletionHint: t("procedures-details::deletedTemplatesMessage"),
    },
    (archive) => runSingleMutation(archiveTemplate({ variables: { templateId: template.id, archive } })),
  );

  async function copy() {
    // The mutation carries only the template's id, so the copy is made from what the service
    // holds; edits still being saved have to arrive first.
    await whenTemplateSaved(template.id);
    const input = { fromId: template.id, fromType: ICopyTemplateType.TemplateForm };
    const run = await runSingleMutation(copyTemplate(input), {
      requires: "form",
    });
    // The copy is opened only if this screen was still on top and could be closed. Otherwise the
    // copy exists, but the user is not pulled away from where they went.
    if (!run.success || !(await navigation.closeIfOnTop(componentId))) return;
    if (run.data.form) await pushOnTab(HOME_TAB_ID.TAB_SETTINGS, getFormTemplateDetails(run.data.form.id));
  }

  function askToCopy() {
    // A second press during a running copy is ignored before the question is even asked.
    if (copying.submitting) return;
    showAlert(
      t("titles.confirm"),
      t("procedures-details::createCopyMessage", { title: quoteString2(i18n, template.title) }),
      [
        { text: t("actions.no"), style: "cancel" },
        { text: t("procedures-details::actions.copyTemplate"), onPress: () => void copying.submit(copy) },
      ],
    );
  }

  // The procedure is loaded at the press instead of being taken from the template on display, and
  // goes into the work order form as default data. This screen's componentId is given as onDone.
  async function openWorkOrderForm() {
    const form = await loadProcedure(client, template.id);
    // Otherwise the template has gone, and this screen says so.
    if (form)
      await navigation.push(componentId, getCreateWorkOrder({ defaultData: { form }, onDone: componentId }));
  }
  // Shared by the menu option and the bottom button, so both go through one submission.
  const startWorkOrder = () => void starting.submit(openWorkOrderForm);

  // Options that the user may not use come out as false in the list instead of being left out. The
  // border under the top bar is shown only while the content is scrolled.
  return (
    <BannerContainer banner={banner}>
      <DetailsButtons
        componentId={componentId}
        color={Colors.white}
        editButtonId="GoToFormTemplateEdit"
        canEdit={template.canEdit}
        getEditLayout={() => getEditFormTemplate(template.id)}
        options={[
          {
            text: t("procedures::seeProcedureDetails", labels),
            // The whole template travels along, so the next screen needs no query of its own.
            onPress: () => void navigation.push(componentId, getFormTemplateMoreInfo(template)),
          },
          canCreateWorkOrders && {
            text: t("workOrders::actions.useInNewWorkOrder", labels),
            onPress: startWorkOrder,
          },
          canCreateWorkOrders && {
            text: t("workOrders::actions.updateInOpenWorkOrders", labels),
            onPress: updateOpenWorkOrders,
          },
          { text: t("procedures-details::actions.copyToNewTemplate"), onPress: askToCopy },
          template.canArchive && archiveAction,
        ]}
      />
      <FormTemplateDetailsView
        componentId={componentId}
        template={template}
        onStartWorkOrder={canCreateWorkOrders ? startWorkOrder : undefined}
        onScrolledChange={(isScrolled) =>
          navigation.mergeOptions(componentId, { topBar: { noBorder: !isScrolled } })
        }
      />
    </BannerContainer>
  );
}
