/*
 * Turns the query's answer into rows to pick from, and those rows into titled sections for the
 * picker. getParticipants runs first and brings people and conversations into the one shape,
 * Participant, so that searching, sorting and showing can treat them alike. getParticipantSections
 * then applies the search text and the state of the selection. Both are plain functions without
 * state, so they can be called on each render.
 */
import { IConversationType } from "#/data/schema.generated";
import { getLabels } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { IConversationCreateListQuery } from "#/messaging/conversations/create/ConversationCreateListQuery.generated";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { filterOptions } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import type { PickerSection } from "#/ui/pickers/MultiListPicker";

/** A person, or a conversation that exists. */
export interface Participant {
  /**
   * Has to be looked at before the id is used, because the id may be a user's or a conversation's.
   */
  __typename: "User" | "Conversation";
  id: number;
  /**
   * The name shown in the row, and also the key by which rows are sorted.
   */
  text: string;
  /**
   * At most one picture for a person, and possibly several for a conversation. Without pictures a
   * person's list is empty, not missing.
   */
  img: string[];
  /** Of a conversation's team. */
  color?: string | null;
}

/**
 * One list for each section; an empty list is valid and just yields no section.
 */
export type Participants = Record<"people" | "teams" | "groups", Participant[]>;

/** The people and conversations to pick from; undefined until the answer has come. */
export function getParticipants(
  me: IConversationCreateListQuery["me"],
  userId: number | undefined,
): Participants | undefined {
  // An organization without users data gives undefined, whereas an empty list of users gives empty
  // people and still lists the conversations.
  const users = me?.organization?.users2?.data;
  if (!users) return undefined;

  // Called for Team and Group only, so direct conversations are not listed. To write to one
  // person, the user picks that person among the people.
  const getConversations = (wanted: IConversationType) =>
    me.conversations
      .filter(({ type }) => type === wanted)
      .map(({ id, displayName, thumbnailImages, team }): Participant => ({
        __typename: "Conversation",
        id,
        text: displayName,
        img: thumbnailImages,
        color: team?.color,
      }));

  // The user's own row is removed here even though the query is asked to exclude it, which covers
  // a query sent before the user was known.
  return {
    people: users
      .filter(({ id }) => id !== userId)
      .map((user) => ({
        __typename: "User",
        id: user.id,
        text: getFullName(user),
        img: user.img ? [user.img] : [],
      })),
    teams: getConversations(IConversationType.Team),
    groups: getConversations(IConversationType.Group),
  };
}

/** Once somebody is picked only people are offered: they can't be mixed with a conversation. */
export function getParticipantSections(
  i18n: I18n,
  participants: Participants,
  query: string,
  hasPicked: boolean,
): PickerSection<Participant>[] {
  const { t } = i18n;
  // Filters before it sorts, so that only the matches are put in order.
  const find = (rows: Participant[]) => sortByStringKeyAlphabetical("text", filterOptions(rows, query));
  // Blank input stays falsy here, and the sections then keep their plain titles instead of naming
  // an empty search.
  const queryString = query.trim() && quoteQueryString2(i18n, query);
  // Worked out ahead of the sections because the title needs the number of teams.
  const teams = hasPicked ? [] : find(participants.teams);
  // Counts the matches and not all teams: with 5 teams of which 1 matches, the label takes its
  // singular form.
  const count = teams.length;

  // The order here is the order on the screen: people, then teams, then groups.
  const sections: PickerSection<Participant>[] = [
    {
      title: queryString
        ? t("conversations::participants.namesContaining", { queryString })
        : t("conversations::participants.people"),
      data: find(participants.people),
      // The index gives undefined for a person without a picture, and the avatar gets that as its
      // source.
      renderThumbnail: ({ img }, size) => <UserAvatar src={img[0]} size={size} />,
    },
    {
      title: queryString
        ? t("conversations::participants.teamsContaining", { count, queryString })
        : getLabels().fromCount(count).team,
      data: teams,
      // A team without a colour gets no thumbnail at all, as TeamThumbnail is drawn only with one.
      renderThumbnail: ({ text, color, img }, size) =>
        !!color && <TeamThumbnail name={text} color={color} img={img[0]} size={size} />,
    },
    {
      title: queryString
        ? t("conversations::participants.groupsContaining", { queryString })
        : t("conversations::participants.groups"),
      data: hasPicked ? [] : find(participants.groups),
      // Passes the whole list, since a group may be shown by the pictures of several members.
      renderThumbnail: ({ img }, size) => <Thumbnail thumbnail={img} size={size} />,
    },
  ];
  // Drops sections without rows, so no title stands alone. If nothing matches, the result is an
  // empty array.
  return sections.filter(({ data }) => data.length > 0);
}
