import { getGraphQLClient } from "#/data/graphql/client";

/** For a procedure that was also saved as a template: the answer doesn't bring that one. Never fails. */
export async function refetchTemplateLists(): Promise<void> {
  const client = await getGraphQLClient();
  await client
    .refetchQueries({
      include: "active",
      onQueryUpdated: ({ queryName }) => queryName === "FormTemplateListQuery",
    })
    .catch(() => {
      // The lists stay as they were until their next refresh.
    });
}
