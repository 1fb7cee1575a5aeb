/*
 * Builds the screens around a conversation, and the header component that stands in place of a
 * title text. Screens for an existing conversation carry its id in their own. The header is not a
 * layout but a part for the bar of a screen that already exists, so it gets that screen's id as
 * parentId.
 */
import { i18n, ObjectCount } from "#/i18n/i18n";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import type { TopBarOptions } from "#/platform/navigation/types";

export const getConversation = (conversationId: number) =>
  makeLayout("screens.conversation", {
    props: { conversationId },
    idSuffix: conversationId,
    hidesTabs: true,
  });

/** The same id for the same conversation: setting the title again changes nothing on screen. */
export const getConversationTopBarTitle = (
  parentComponentId: string,
  conversationId: number,
): NonNullable<NonNullable<TopBarOptions["title"]>["component"]> => ({
  name: "topbar.conversation.header" satisfies ScreenName,
  id: `topbar.conversation.header-${conversationId}`,
  passProps: {
    parentId: parentComponentId,
    conversationId,
  } satisfies ScreenProps["topbar.conversation.header"],
});

/**
 * No conversation exists yet, so there are neither props nor a suffix.
 */
export const getConversationCreate = () =>
  makeLayout("screens.conversation.create", {
    title: i18n.t("conversations::message.newMessage"),
    topBar: { noBorder: true },
    hidesTabs: true,
  });

/**
 * The suffix is read from the props, so the component's id can't name another conversation than
 * the one shown.
 */
export const getConversationDetails = (props: ScreenProps["screens.conversation.details"]) =>
  makeLayout("screens.conversation.details", {
    props,
    idSuffix: props.conversationId,
    topBar: { noBorder: true },
  });

/**
 * The count picks the plural of the word; it is not the number of members.
 */
export const getConversationMemberList = (props: ScreenProps["screens.conversation.members"]) =>
  makeLayout("screens.conversation.members", {
    props,
    idSuffix: props.conversationId,
    title: i18n.t("conversations::member", { count: ObjectCount.MULTIPLE }),
    topBar: searchBarDefaults,
  });

/**
 * makeLayout adds the heading by the name's ending. No submit button is set here, unlike in the
 * edit forms of locations and meters.
 */
export const getConversationEdit = (props: ScreenProps["screens.conversation.edit"]) =>
  makeLayout("screens.conversation.edit", {
    props,
    idSuffix: props.conversationId,
    topBar: { noBorder: true },
  });
