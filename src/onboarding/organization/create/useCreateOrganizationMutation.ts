import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateOrganizationDocument } from "#/onboarding/organization/create/CreateOrganization.generated";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";

/** Also makes the new organization the signed-in user's own in the cache. */
export const useCreateOrganizationMutation = () =>
  useZLMutation(CreateOrganizationDocument, {
    update(cache, { data }) {
      const organization = data?.createOrganization?.organization;
      const me = cache.readQuery({ query: AuthUserProviderQueryDocument })?.me;
      if (me && organization?.role)
        cache.writeQuery({ query: AuthUserProviderQueryDocument, data: { me: { ...me, organization } } });
    },
  })[0];
