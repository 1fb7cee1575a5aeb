import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** What the signed-in person hasn't seen yet, in the current organization unless said otherwise. */
export interface Unreads {
  unreadConversationsCount: number;
  /** Those that aren't done. */
  unreadWorkOrdersCount: number;
  unreadDoneWorkOrdersCount: number;
  unreadWorkRequestsCount: number;
  /** Requests that wait for approval. */
  pendingWorkRequestCount: number;
  /** Everything unread, by the id of the organization. */
  organizationsUnreads: Record<string, number>;
  otherOrgsUnreadCount: number;
}

export const DEFAULT_UNREADS: Unreads = {
  unreadConversationsCount: 0,
  unreadWorkOrdersCount: 0,
  unreadDoneWorkOrdersCount: 0,
  unreadWorkRequestsCount: 0,
  pendingWorkRequestCount: 0,
  organizationsUnreads: {},
  otherOrgsUnreadCount: 0,
};

export const updateSettingsOrganizationsUnreads = createAction<Partial<Unreads>>(
  "Settings/OrganizationsUnreads",
);

/** The unread counts for screens outside the provider that asks for them. */
export const settings = makeReducer<Unreads>(DEFAULT_UNREADS, on(updateSettingsOrganizationsUnreads, merge));

export const useSettingsConnector = () => ({
  settings: useSelector((state: { settings: Unreads }) => state.settings),
});
