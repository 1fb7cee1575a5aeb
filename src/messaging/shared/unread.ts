// The service writes all times in UTC, so comparing their texts compares the times.

interface Times {
  upsertedAt: string;
  lastReadAt?: string | null;
}

export const isConversationUnread = ({ upsertedAt, lastReadAt }: Times): boolean =>
  !lastReadAt || upsertedAt > lastReadAt;

/** What last changed before the person joined counts as read. */
export const isWorkOrderUnread = ({
  upsertedAt,
  lastReadAt,
  userCreatedAt,
}: Times & { userCreatedAt: string }): boolean => upsertedAt > (lastReadAt || userCreatedAt);
