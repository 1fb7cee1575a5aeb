import { useEffect, useState } from "react";
import { linkAccount } from "#/auth/saml/linkAccount";
import {
  getSamlOrganizations,
  joinSamlOrganizations,
  type PossibleOrganization,
} from "#/auth/saml/samlRequests";
import { getEndpoints } from "#/config/endpoints";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { jsonFetch } from "#/data/rest/jsonFetch";
import { IAuthTypes } from "#/data/schema.generated";
import { getAuthToken, getOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { useEditUserMutation } from "#/people/shared/useEditUserMutation";
import { SignInCancelled } from "#/platform/services/openId";
import { useSubmission } from "#/ui/hooks/useSubmission";

interface Person {
  email?: string | null;
  userId: number;
}

/** The identity provider for the signed-in person's e-mail address, and what the person can do with it. */
export function useIdp({ email, userId }: Person) {
  const [idp, setIdp] = useState({ id: "", name: "" });
  const [possibleOrganizations, setPossibleOrganizations] = useState<PossibleOrganization[]>([]);
  const editUser = useEditUserMutation();
  const { submit } = useSubmission();
  const setAuthType = (authType: IAuthTypes) =>
    editUser({ variables: { input: { user: { authType }, userId } } });

  useEffect(() => {
    if (!email) return undefined;
    let isCurrent = true;
    async function ask(address: string) {
      const found = await findIdentityProvider(address);
      if (!found || !isCurrent) return;
      setIdp(found);
      // Whoever signed in with a code can't join through the provider.
      if (!(await getOktaAuthTokenUuid())) return;
      const organizations = await getSamlOrganizations();
      if (isCurrent) setPossibleOrganizations(organizations);
    }
    ask(email).catch((error) => void logErrorAndGetMessage(error, "useIdp"));
    return () => {
      isCurrent = false;
    };
  }, [email]);

  async function link() {
    if (!idp.id) return;
    try {
      await linkAccount(idp.id, userId);
      await runSingleMutation(setAuthType(IAuthTypes.Saml));
    } catch (error) {
      if (!(error instanceof SignInCancelled)) showErrorAlert(logErrorAndGetMessage(error, "linkAccount"));
    }
  }

  return {
    /** Empty if there is no provider. */
    idpId: idp.id,
    idpName: idp.name,
    possibleOrganizations,
    async joinSamlOrganizations(organizations: readonly PossibleOrganization[]) {
      await joinSamlOrganizations(await getAuthToken(), organizations);
      setPossibleOrganizations((all) => all.filter((one) => !organizations.includes(one)));
    },
    /** Makes the person sign in through the provider from now on. */
    linkAccount: () => submit(link),
    /** Makes the person sign in with codes from now on. The caller then signs them out. */
    unlinkAccount: () => setAuthType(IAuthTypes.Normal),
  };
}

export type IdpContext = ReturnType<typeof useIdp>;

/** The parts of a WebFinger document that name a person's identity provider. */
interface WebFinger {
  links?: {
    titles?: { und?: string };
    properties?: { "okta:idp:type"?: string; "okta:idp:id"?: string };
  }[];
}

/** The identity provider of the organization behind an e-mail address; null if it has none. */
async function findIdentityProvider(email: string): Promise<{ id: string; name: string } | null> {
  const { links } = await jsonFetch<WebFinger>(`${getEndpoints().oktaBaseUrl}/.well-known/webfinger`, {
    query: { resource: `okta:acct:${email}` },
  });
  const { properties, titles } = links?.[0] ?? {};
  const type = properties?.["okta:idp:type"];
  if (!type || type === "OKTA") return null;
  return { id: properties["okta:idp:id"] ?? "", name: titles?.und ?? "" };
}
