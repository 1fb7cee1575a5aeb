import { createElement, Fragment, type ReactNode } from "react";
import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { IWorkOrderPriority } from "#/data/schema.generated";
import type { EntityLabels } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { makeInlineList } from "#/i18n/makeInlineList";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { MessageAuthor, ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { TeamLink, UserLink } from "#/messaging/system/entityLinks";
import { ThemedText } from "#/ui/text/ThemedText";

type WithExtraData<Message> = Message extends ThreadMessage
  ? "extraData" extends keyof Message
    ? Message
    : never
  : never;

/** By type of message, for those whose further fields a thread asks for. */
export type ExtraData = {
  [Message in WithExtraData<ThreadMessage> as NonNullable<Message["__typename"]>]: NonNullable<
    Message["extraData"]
  >;
};

/** What sentences are made with. */
export interface Words {
  message: ThreadMessage;
  i18n: I18n;
  labels: EntityLabels;
  /** An entity's label as it stands in the midst of a sentence. */
  word: (
    kind: "asset" | "location" | "part" | "parts" | "procedure" | "team" | "teams" | "workOrder",
  ) => string;
  priorityLabels: Record<IWorkOrderPriority, string>;
  localization: ReturnType<typeof useLocalizationInformation>;
  /** The service's own wording. */
  serverText: string;
  /** Leads to the work order. Only in rows that aren't shown within that. */
  link?: ReactNode;
  /** The link, or "this work order". */
  target: ReactNode;
  /** The full stop, after the link where there is one. */
  ending: ReactNode;
  showsInfos: boolean;
}

export type Sentences = { [Type in keyof ExtraData]?: (data: ExtraData[Type], words: Words) => ReactNode };

/** A template whose gaps may hold elements. Gaps that are false or absent stay empty. */
export const say = (texts: TemplateStringsArray, ...gaps: ReactNode[]): ReactNode =>
  createElement(
    Fragment,
    null,
    ...texts.flatMap((text, index) => [text, gaps[index] === "" ? null : gaps[index]]),
  );

export const strong = (text: ReactNode): ReactNode => <ThemedText weight="SemiBold">{text}</ThemedText>;

/** "1 alert", "2 alerts". */
export const counted = (count: number, noun: string): string => `${count} ${noun}${count > 1 ? "s" : ""}`;

export const listUsers = (users: readonly MessageAuthor[]) =>
  makeInlineList(users, (user) => <UserLink user={user} />);

export const listTeams = (teams: readonly ITeamLogoFragment[]) =>
  makeInlineList(teams, (team) => <TeamLink team={team} />);

/** Separated by commas alone, without an "and". */
export const enumerate = <Item extends { id: number }>(
  items: readonly Item[],
  render: (item: Item) => ReactNode,
): ReactNode =>
  items.map((item, index) => (
    <Fragment key={item.id}>
      {index > 0 && ", "}
      {render(item)}
    </Fragment>
  ));

/** "teams: Electrical, Mechanical". */
export const nameTeams = (teams: readonly ITeamLogoFragment[], { word }: Words): ReactNode =>
  say`${word(teams.length > 1 ? "teams" : "team")}: ${enumerate(teams, (team) => <TeamLink team={team} />)}`;
