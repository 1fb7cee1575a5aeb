// The service writes all times in UTC, so their texts sort as they do.

interface Times {
  upsertedAt: string;
  lastReadAt?: string | null;
}

export const isConversationUnread = ({ upsertedAt, lastReadAt }: Times): boolean =>
  !lastReadAt || upsertedAt > lastReadAt;

/** What last changed before the person joined is nothing new to them. */
export const isWorkOrderUnread = ({
  upsertedAt,
  lastReadAt,
  userCreatedAt,
}: Times & { userCreatedAt: string }): boolean => upsertedAt > (lastReadAt || userCreatedAt);
