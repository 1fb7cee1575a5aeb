import { useEffect, useEffectEvent } from "react";
import { useDispatch } from "react-redux";
import { useCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import {
  type CachedContext,
  type ContextCache,
  updateContextCache,
  useContextCache,
} from "#/data/store/contextCache";

type Value<Key extends keyof ContextCache> = NonNullable<ContextCache[Key]>["value"];

/**
 * The service's answer about the organization. While there is none, the last one, which is kept on the device, as long
 * as it was about the same organization.
 */
export function useContextCacheConnector<Key extends keyof ContextCache>(
  key: Key,
  organization: { id: number } | null | undefined,
  value: Value<Key> | null | undefined,
): Value<Key> | undefined {
  const dispatch = useDispatch();
  const currentId = useCurrentOrganizationId();
  const stored: CachedContext<Value<Key>> | undefined = useContextCache()[key];
  const organizationId = organization?.id;

  const store = useEffectEvent((answer: CachedContext<Value<Key>>) => {
    if (JSON.stringify(answer) !== JSON.stringify(stored)) dispatch(updateContextCache({ [key]: answer }));
  });
  // Each screen has its provider, and the first to hear of a change stores it. The others mustn't answer that with
  // what they still hold: they would go on overwriting each other.
  useEffect(() => {
    if (organizationId !== undefined && value) store({ organizationId, value });
  }, [organizationId, value]);

  return value ?? (stored?.organizationId === currentId ? stored.value : undefined);
}
