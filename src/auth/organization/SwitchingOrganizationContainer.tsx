import type { ApolloClient } from "@apollo/client";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import { CenteredColumn } from "#/auth/organization/CenteredColumn";
import { ChevronSpinner } from "#/auth/organization/ChevronSpinner";
import { OrganizationSwitchQueryDocument } from "#/auth/organization/OrganizationSwitchQuery.generated";
import { RETRY_INTERVAL } from "#/auth/shared/retryInterval";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getAuthUser } from "#/data/storage/sessionValues";
import { updateOfflineSettings } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { updateWorkOrderListQuery } from "#/data/store/workOrderList";
import { setLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setTabsRoot } from "#/layouts/roots";
import { forgetLinksElsewhere } from "#/layouts/routing/routeInApp";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { formatAuthUserFromGql, isMessagingDenied } from "#/session/signedInUser";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = ScreenProps["screens.switchingorganization"];

/** How long the screen stays at least, in milliseconds: a screen that only flashes looks like a fault. */
const MINIMUM_DURATION = 1800;
/** After this many milliseconds the person may give up. */
const PATIENCE = 10_000;

export function SwitchingOrganizationContainer({ toOrganizationId, navigation: target }: Props) {
  const { t } = useTranslation();
  const [start] = useState(Date.now);
  const [isTimedOut, setTimedOut] = useState(false);
  const [isCancelled, setCancelled] = useState(false);
  // Of the new organization. This screen was still opened in the last one.
  const [client, setClient] = useState<ApolloClient>();

  useEffect(() => {
    void ensureOrganizationId(toOrganizationId).then(getGraphQLClient).then(setClient);
    const timer = setTimeout(() => setTimedOut(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [toOrganizationId]);

  const { data } = useZLQuery(OrganizationSwitchQueryDocument, {
    variables: { organizationId: toOrganizationId },
    client,
    skip: !client || isCancelled,
    pollInterval: RETRY_INTERVAL,
  });
  const authUser = data?.me && formatAuthUserFromGql({ ...data.me, organization: data.organization });
  const hasArrived = authUser?.organization?.id === toOrganizationId;

  const openTabs = useEffectEvent(async () => {
    if (!authUser?.organization) return;
    setLabels(data?.organization?.labels);
    // What the person searched for, and when their work was cached, belongs to the last one.
    store.dispatch(updateWorkOrderListQuery(""));
    store.dispatch(updateOfflineSettings({ lastSync: undefined }));
    const shown = setTabsRoot({
      authOrganization: authUser.organization,
      hideMessagingTab: isMessagingDenied(authUser.user),
      currentTabId: target?.tabName,
    });
    // Without waiting for the tabs to be shown: links opened meanwhile do wait for that, and must end up on top.
    const screen = target?.getScreen?.();
    if (target && screen) void navigation.push(target.tabName, screen);
    await shown;
    saveAuthUser(authUser);
  });
  useEffect(() => {
    if (!hasArrived) return undefined;
    const timer = setTimeout(() => void openTabs(), start + MINIMUM_DURATION - Date.now());
    return () => clearTimeout(timer);
  }, [hasArrived, start]);

  function cancel() {
    setCancelled(true);
    void returnToFormerOrganization();
  }

  return (
    <CenteredColumn>
      <ChevronSpinner />
      <ThemedText role="status" color="textDefault" size="Normal" textAlign="center">
        {`${t("organization-settings::actions.switchingOrganization")}…`}
      </ThemedText>
      {isTimedOut && !isCancelled && (
        <Touchable onPress={cancel} style={styles.cancel}>
          <ThemedText color="textEmphasis" size="Normal" textAlign="center">
            {t("organization-settings::actions.switchCancel")}
          </ThemedText>
        </Touchable>
      )}
    </CenteredColumn>
  );
}

/** Undoes a switch that the person has cancelled: the stored user still names the organization they came from. */
async function returnToFormerOrganization(): Promise<void> {
  const authUser = await getAuthUser();
  if (!authUser?.organization) {
    await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
    return;
  }
  await ensureOrganizationId(authUser.organization.id);
  forgetLinksElsewhere(authUser.organization.id);
  await setTabsRoot({
    authOrganization: authUser.organization,
    hideMessagingTab: isMessagingDenied(authUser.user),
  });
}

const styles = StyleSheet.create({ cancel: { minHeight: 44, justifyContent: "center" } });
