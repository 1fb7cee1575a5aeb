interface Assignee {
  __typename?: string;
  id: number;
}

/** The service takes people and teams apart. */
export function splitAssigneeIds(assignees?: readonly Assignee[] | null) {
  const getIds = (type: string) =>
    (assignees ?? []).filter(({ __typename }) => __typename === type).map(({ id }) => id);
  return { userIds: getIds("User"), teamIds: getIds("Team") };
}
