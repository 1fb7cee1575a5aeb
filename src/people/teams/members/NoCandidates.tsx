import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { EmptySearch } from "#/ui/pickers/EmptySearch";

interface Props {
  query: string;
  memberCount: number;
  onInvite?: () => void;
}

export function NoCandidates({ query, memberCount, onInvite }: Props) {
  const { t, i18n } = useTranslation();
  if (query)
    return (
      <EmptySearch
        query={query}
        entitiesName={t("teams-list::headers.name", { count: ObjectCount.MULTIPLE }).toLowerCase()}
        createText={t("conversations::actions.invite", { query: quoteQueryString2(i18n, query) })}
        onCreate={onInvite}
      />
    );
  const reason = memberCount > 1 ? "noOneElse" : "onePersonArmy";
  return (
    <EmptySearch
      title={t(`conversations::invitation.${reason}Title`)}
      emptyText={t(`conversations::invitation.${reason}Text`)}
    />
  );
}
