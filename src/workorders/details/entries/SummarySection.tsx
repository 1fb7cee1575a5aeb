import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Loader } from "#/ui/feedback/Loader";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";
import { Rows } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";
import { TimeAgo } from "#/workorders/details/entries/entryTexts";
import type { IInlineUserFragment } from "#/workorders/shared/data/details/InlineUserFragment.generated";

export type SummaryUser = IInlineUserFragment;

interface Summary {
  user?: SummaryUser | null;
  amount: string;
  isNegative?: boolean;
  lastCreatedAt?: string | null;
  /** What follows the time of the last entry. */
  detail?: string;
}

interface Props {
  title: string;
  /** Undefined until they are known. */
  summaries?: readonly Summary[];
  /** Given if they couldn't be loaded. */
  onRetry?: () => Promise<unknown>;
  onPress: (user: SummaryUser) => void;
}

function MissingSummaries({ title, onRetry }: Required<Pick<Props, "title" | "onRetry">>) {
  const { t } = useTranslation();
  const [isLoading, retry] = useAsyncRefresh(onRetry);
  return (
    <>
      <SectionHeader title={title} />
      <SectionRow
        label={t("unexpectedError")}
        labelDanger
        labelNormal
        content={isLoading ? <Loader /> : t("actions.tryAgain")}
        onPress={isLoading ? undefined : retry}
      />
    </>
  );
}

/** What each person has in one category of time or costs; nothing where nobody has any. */
export function SummarySection({ title, summaries, onRetry, onPress }: Props) {
  if (!summaries && onRetry) return <MissingSummaries title={title} onRetry={onRetry} />;
  if (!summaries?.length) return null;
  return (
    <>
      <SectionHeader title={title} />
      <Rows>
        {summaries.map(
          ({ user, amount, isNegative, lastCreatedAt, detail }) =>
            user && (
              <ListItemThumbnail
                key={user.id}
                title={getFullName(user)}
                renderThumbnail={() => <UserAvatar src={user.img} size={50} />}
                renderTitleSuffix={() => (
                  <ThemedText
                    color={isNegative ? "textDefault" : "textEmphasis"}
                    size="Normal"
                    weight="Medium"
                  >
                    {amount}
                  </ThemedText>
                )}
                onPress={() => onPress(user)}
              >
                <ThemedText style={ListItemThumbnail.bodyTextStyle}>
                  {!!lastCreatedAt && <TimeAgo date={lastCreatedAt} />}
                  {detail}
                </ThemedText>
              </ListItemThumbnail>
            ),
        )}
      </Rows>
    </>
  );
}
