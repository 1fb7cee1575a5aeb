import { View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { FormTemplateListRow } from "#/procedures/templates/list/FormTemplateListRow";
import type { FoundTemplates } from "#/procedures/templates/list/TemplateSearch";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Props extends FoundTemplates {
  onOpen: (formTemplateId: number) => void;
}

export function FormTemplateListView({ templates, searchText, emptySearch, onFetchMore, onOpen }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <FlatList
      data={templates}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <FormTemplateListRow template={item} onPress={() => onOpen(item.id)} />}
      ListHeaderComponent={
        searchText ? (
          <SectionHeader
            title={t("procedures-list::templatesContainingQuery", {
              query: quoteQueryString2(i18n, searchText),
            })}
          />
        ) : undefined
      }
      ListEmptyComponent={<View>{emptySearch}</View>}
      ListFooterComponent={
        <>
          <LoadMoreFooter hasMore text={t("actions.showMore")} onFetchMore={onFetchMore} />
          <FloatingCreateButton.BottomSpacer />
        </>
      }
      refreshControl={<AsyncRefreshControl />}
    />
  );
}
