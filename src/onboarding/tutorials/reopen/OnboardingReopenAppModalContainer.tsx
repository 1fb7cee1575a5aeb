import { useZLQuery } from "#/data/graphql/useZLQuery";
import { ITutorialId } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateAsset } from "#/layouts/assets";
import { getCreateFormTemplate } from "#/layouts/procedures";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";
import { OnboardingReopenAppModal } from "#/onboarding/tutorials/reopen/OnboardingReopenAppModal";
import { OnboardingReopenAppModalQueryDocument } from "#/onboarding/tutorials/reopen/OnboardingReopenAppModalQuery.generated";
import { useCloseTutorial } from "#/onboarding/tutorials/useCloseTutorial";
import { Analytics } from "#/outside/Analytics";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

const EVENT = "OnboardingExperiment::ReopenAppModal";

const count = (page: { data?: readonly unknown[] | null } | null | undefined) => page?.data?.length ?? 0;

const track = (action: string, go: () => void) => () => {
  Analytics.trackEvent(`${EVENT}::Click`, { action });
  go();
};

/** Greets a returning administrator, and suggests what to do first. */
export function OnboardingReopenAppModalContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const { data, refetch } = useZLQuery(OnboardingReopenAppModalQueryDocument, {
    variables: { userId: user?.id ?? 0 },
  });
  const goToInvite = useGoToInvite(componentId);
  const closeTutorial = useCloseTutorial(ITutorialId.ReopenAppModal);
  const { submit } = useSubmission();

  const organization = data?.me?.organization;
  // The query itself reports the failure.
  const onDone = () => void refetch().catch(() => {});
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  const items: ActionItem[] = [
    {
      id: "createWorkOrder",
      label: t("workOrders::actions.createWorkOrder", labels),
      isComplete: count(organization?.workOrders) > 0,
      onPress: track("goToCreateWorkOrder", () => open(getCreateWorkOrder({ onDone }))),
    },
    {
      id: "inviteUsers",
      label: t("onboarding::onboardingReopenAppModal.inviteMembersToOrg"),
      isComplete: count(organization?.users2) > 1,
      onPress: track("goToInviteUsers", () => goToInvite({ onInviteSuccess: onDone })),
    },
    {
      id: "createAsset",
      label: t("onboarding::onboardingReopenAppModal.addAssetToTrack", labels),
      isComplete: count(organization?.assets2) > 0,
      onPress: track("goToCreateAsset", () => open(getCreateAsset({ onDone }))),
    },
    {
      id: "createProcedure",
      label: t("procedures::createProcedure", labels),
      isComplete: count(organization?.procedureTemplates) > 0,
      onPress: track("goToCreateProcedure", () => open(getCreateFormTemplate({ defaultTitle: "", onDone }))),
    },
  ];

  function dismiss() {
    const isComplete = items.every((item) => item.isComplete);
    Analytics.trackEvent(`${EVENT}::Close`, { isComplete });
    closeTutorial(isComplete ? "COMPLETE" : "SKIP");
    return navigation.dismissModal(componentId);
  }

  return (
    <OnboardingReopenAppModal
      firstName={user?.firstName}
      items={items}
      onDismiss={() => void submit(dismiss)}
    />
  );
}
