import { use, useEffect, useEffectEvent, useState } from "react";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { makeButton } from "#/layouts/buttons";
import { getOnboardingSuccessOverlay } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { shareLink, useCreateLink } from "#/onboarding/creator/inviteLinks";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { SharedWorkOrderCard } from "#/onboarding/flow/SharedWorkOrderCard";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { useOnboardingWorkOrderQuery } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { playOverlay } from "#/onboarding/shared/playOverlay";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { Colors } from "#/theme/Colors";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.onboarding.workorder.sharelink">;

const TAG = "Onboarding::WorkOrderShareLinkContainer";

/** The last step for the creator's first work order. Other work orders open it from their options. */
export function WorkOrderShareLinkContainer({ componentId, workOrderId, isOnboarding }: Props) {
  const { t, labels } = useTexts();
  const authUser = use(AuthUserContext);
  const permissions = useOrganizationPermissions();
  const { workOrder, ...query } = useOnboardingWorkOrderQuery({ id: workOrderId });
  const { markCompleted } = useFinishOnboarding(TAG);
  const createLink = useCreateLink();
  const sharing = useSubmission();
  const leaving = useSubmission();
  const [url, setUrl] = useState<string>();
  // A function, since it is asked after a wait, during which the person may have pressed "Skip".
  const isLeaving = useMemoizedCallback(() => leaving.submitting);

  async function shareWorkOrder() {
    const link = url ?? (await createLink(workOrderId));
    setUrl(link);
    if (link && !isLeaving()) shareLink(componentId, TAG, link);
  }

  async function complete() {
    if (!isOnboarding) return navigation.pop(componentId);
    if (!(await markCompleted())) return;
    const title = `${t("onboarding::onboardingWorkOrder.firstWorkOrderCreated", labels)} 💯`;
    await playOverlay(`${TAG}::Complete`, (onDone) => getOnboardingSuccessOverlay({ title, onDone }));
    await openTabs(authUser);
  }

  function skip() {
    void leaving.submit(() => {
      if (isOnboarding) Analytics.trackEvent(`${TAG}::Skip`);
      return complete();
    });
  }

  const isForbidden = !permissions.loading && !permissions.inviteLinks?.create;
  const leave = useEffectEvent(skip);
  useEffect(() => {
    if (isForbidden) leave();
  }, [isForbidden]);

  const values = { workOrder: labels.workOrder.toLowerCase() };

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="Skip"
      order={0}
      show={isOnboarding}
      makeButton={(id) => makeButton(id, { text: t("actions.skip"), color: Colors.textEmphasis })}
      onPress={skip}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          workOrder && (
            <OnboardingPage
              title={t("onboarding::onboardingWorkOrder.sendWorkOrderAsLink", values)}
              subtitle={
                <Trans
                  i18nKey="onboarding::onboardingWorkOrder.subtitleShareLink"
                  values={values}
                  components={{
                    orgName: <ThemedText weight="SemiBold">{authUser.organization?.name ?? ""}</ThemedText>,
                  }}
                />
              }
              footer={
                <BottomActionBar
                  text={t("workOrders::actions.shareWorkOrderLink", labels)}
                  loading={sharing.submitting}
                  percentageComplete={isOnboarding ? 90 : undefined}
                  secondaryButtonText={t("onboarding::onboardingWorkOrder.doneSharing")}
                  onPress={() => void sharing.submit(shareWorkOrder)}
                  onSecondaryButtonPress={url ? () => void leaving.submit(complete) : undefined}
                />
              }
            >
              <SharedWorkOrderCard workOrder={workOrder} />
            </OnboardingPage>
          )
        }
      </StandardQueryHandlerContainer>
    </ProvideDynamicNavigationButton>
  );
}
