import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { isDeadLink } from "#/auth/shared/isDeadLink";
import { OnboardingScrollContainer } from "#/auth/shared/OnboardingScrollContainer";
import { RETRY_INTERVAL } from "#/auth/shared/retryInterval";
import { validateInvitation } from "#/auth/shared/validateInvitation";
import { useInvitationSupportButton } from "#/auth/signUp/useInvitationSupportButton";
import { APP_NAME } from "#/config/constants";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { apiFetch } from "#/data/rest/apiFetch";
import { getInviteLinkData } from "#/data/storage/appValues";
import { useTexts } from "#/i18n/entityLabels";
import { waitForAllTexts } from "#/i18n/i18n";
import { getAuthRoot, getAuthWorkOrderPreview, getSignIn } from "#/layouts/auth";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { setAuthRoot } from "#/layouts/roots";
import type { PropsOf } from "#/layouts/screens";
import { WorkOrderSnapshotCard } from "#/onboarding/shared/WorkOrderSnapshotCard";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { LogoDark } from "#/ui/illustrations/LogoDark";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { ThemedText } from "#/ui/text/ThemedText";

/** Opened by a link that shares a work order with somebody who has no account yet. */
export function WorkOrderInviteContainer({ componentId, inviteLinkData }: PropsOf<"auth.workorder.invite">) {
  const { t, i18n, labels } = useTexts();
  const { width } = useWindowDimensions();
  const [shared, setShared] = useState<{ snapshot: WorkOrderSnapshot; organizationName: string }>();
  useInvitationSupportButton(componentId, true);

  useEffect(() => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function load() {
      const invitation = inviteLinkData ?? (await getInviteLinkData());
      const { workOrderSnapshotUuid: uuid, orgId } =
        invitation && "orgId" in invitation ? invitation : { workOrderSnapshotUuid: "", orgId: "" };
      if (!invitation || !uuid || !orgId) {
        await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
        return;
      }
      const [snapshot, { orgName }] = await Promise.all([
        apiFetch<WorkOrderSnapshot>("/wosnapshot", { method: "POST", data: { uuid, orgId } }),
        validateInvitation(invitation),
        waitForAllTexts(),
      ]);
      setShared({ snapshot, organizationName: orgName });
    }
    function start(isFirst: boolean) {
      load().catch((error) => {
        if (!isOpen) return;
        const isRefused = isDeadLink(error);
        if (isFirst || isRefused)
          showErrorAlert(logErrorAndGetMessage(error, "Auth::WorkOrderInviteContainer::FetchData"));
        // An old link never opens. Its reader may have an account.
        if (isRefused) void setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
        else timer = setTimeout(start, RETRY_INTERVAL, false);
      });
    }
    start(true);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [inviteLinkData]);

  if (!shared) return <CenteredLoader />;
  const { snapshot, organizationName } = shared;
  const { creatorName, seqId, status, title, thumbnail } = snapshot;

  return (
    <OnboardingScrollContainer>
      <View style={styles.column}>
        <LogoDark width={Math.max(200, Math.round(0.3 * width))} />
        <ThemedText color="textSupporting" size="Normal" lineHeightMultiple={1.5} textAlign="center">
          {"Work orders and procedures.\nAll in one place."}
        </ThemedText>
        <ThemedText color="textDefault" size="Normal" lineHeightMultiple={1.5} textAlign="center">
          {`👋 Welcome to ${APP_NAME}!\n`}
          <ThemedText weight="SemiBold">{creatorName}</ThemedText>
          {` has assigned you the following ${labels.workOrder.toLocaleLowerCase(i18n.language)} in `}
          <ThemedText weight="SemiBold">{organizationName}</ThemedText>.
        </ThemedText>
        <WorkOrderSnapshotCard
          creatorName={creatorName}
          seqId={seqId}
          status={status}
          title={title}
          thumbnail={thumbnail}
          buttonText={`View ${labels.workOrder}`}
          onPress={() =>
            void navigation.push(componentId, getAuthWorkOrderPreview({ data: snapshot, organizationName }))
          }
        />
        <Button
          isNewStyling
          noBorder
          isFlex={false}
          btnStyle="lightTheme"
          text={t("actions.logIn")}
          onPress={() => void navigation.push(componentId, getSignIn())}
        />
      </View>
    </OnboardingScrollContainer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 3 * baseUnit, paddingBottom: 3 * baseUnit },
});
