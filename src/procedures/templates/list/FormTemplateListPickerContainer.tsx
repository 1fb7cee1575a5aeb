import { useApolloClient } from "@apollo/client/react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { sortForPicker } from "#/procedures/templates/list/sortForPicker";
import { TemplateSearch } from "#/procedures/templates/list/TemplateSearch";
import { loadProcedure } from "#/procedures/templates/operations/queries";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { ProcedurePlaceholder } from "#/ui/illustrations/placeholders";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";

type Props = PropsOf<"screens.formtemplate.picker">;

export function FormTemplateListPickerContainer({ componentId, onPick }: Props) {
  const { t, i18n } = useTranslation();
  const { user } = useAuthUserRole();
  const client = useApolloClient();
  const { submit } = useSubmission({ locksScreen: true });

  async function handOver(id: number) {
    const procedure = await loadProcedure(client, id).catch((error) =>
      showErrorAlert(logErrorAndGetMessage(error, "FormTemplateListPickerContainer")),
    );
    if (procedure && (await navigation.close(componentId, { waitsForReturn: true }))) onPick(procedure);
  }

  const pick = (id: number) => void submit(() => handOver(id));

  return (
    <TemplateSearch componentId={componentId} onCreated={({ id }) => pick(id)}>
      {({ templates, searchText, emptySearch, onFetchMore, onRefetch }) => (
        <SingleListPicker
          list={sortForPicker(templates, user?.id ?? 0).map(({ id, title, creator }) => ({
            id,
            text: title,
            subText:
              creator &&
              t("createdByUser", {
                user: getFullName(creator),
                context: getGenderContextForEntityLabel(i18n, "procedure"),
              }),
          }))}
          selectedId={null}
          canBeNotSelected={false}
          thumbnailPlaceholder={ProcedurePlaceholder}
          listTitle={
            searchText &&
            t("procedures-list::templatesContainingQuery", { query: quoteQueryString2(i18n, searchText) })
          }
          emptyState={emptySearch}
          footer={
            <>
              <LoadMoreFooter hasMore onFetchMore={onFetchMore} />
              <FloatingCreateButton.BottomSpacer />
            </>
          }
          onRefetch={onRefetch}
          onPick={pick}
        />
      )}
    </TemplateSearch>
  );
}
