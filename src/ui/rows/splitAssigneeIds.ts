interface Assignee {
  __typename?: string;
  id: number;
}

/** For the service, which wants people and teams in separate lists. */
export function splitAssigneeIds(assignees?: readonly Assignee[] | null) {
  const getIds = (type: string) =>
    (assignees ?? []).filter(({ __typename }) => __typename === type).map(({ id }) => id);
  return { userIds: getIds("User"), teamIds: getIds("Team") };
}
