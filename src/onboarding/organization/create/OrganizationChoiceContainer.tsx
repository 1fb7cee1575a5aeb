import { useEffect, useRef } from "react";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getCreateOrganization } from "#/layouts/onboarding";
import { enterOrganization } from "#/onboarding/flow/openNextRoot";
import { UserBlock } from "#/onboarding/flow/UserBlock";
import { Analytics } from "#/outside/Analytics";
import { SupportChat } from "#/outside/SupportChat";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { Button } from "#/ui/controls/Button";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/** In milliseconds. A quicker answer would look as if nothing had happened. */
const MINIMUM_REFRESH = 500;

/** For somebody without an organization. Opens the tabs by itself once they have been added to one. */
export function OrganizationChoiceContainer({ componentId }: ComponentProps) {
  const { data, ...query } = useZLQuery(AuthUserProviderQueryDocument, {
    fetchPolicy: "cache-first",
  });
  const { submitting: isRefreshing, submit } = useSubmission();
  const isFocused = useRef(false);
  const me = data?.me;

  useAppearance(componentId, {
    onAppear() {
      isFocused.current = true;
      enterOrganization(me);
    },
    onDisappear() {
      isFocused.current = false;
    },
  });
  useEffect(() => {
    if (isFocused.current) enterOrganization(me);
  }, [me]);

  function create() {
    Analytics.trackEvent("Onboarding::Organization::ChooseCreate");
    void navigation.push(componentId, getCreateOrganization());
  }

  const refresh = () =>
    Promise.all([
      makeSafePromise("Auth::OrganizationChoiceContainer::Refresh", () => query.refetch())(),
      timeoutPromise(MINIMUM_REFRESH),
    ]);

  function join() {
    Analytics.trackEvent("Onboarding::Organization::ChooseJoin");
    showAlert(
      "Contact your Organization's Admin",
      `Your ${me?.phoneNumber ? "phone number" : "email"} hasn't been linked to an Organization. Please ask for an invite.`,
      [
        { text: "Get Support", onPress: () => SupportChat.contactSupport() },
        { text: "Refresh", onPress: () => void submit(refresh) },
      ],
      { canBeLeft: true },
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        (me || query.loading) && (
          <OnboardingFormLayout onContactSupport={() => SupportChat.contactSupport()}>
            <OnboardingFormLayout.NotificationSpacer />
            <UserBlock user={me} />
            <OnboardingFormLayout.FormRowSpacer />
            <Button isFlex={false} text="Create New Organization" onPress={create} />
            <OnboardingFormLayout.FormRowSpacer />
            <Button
              isFlex={false}
              btnStyle="darkTheme"
              text="Join an Existing Organization"
              loading={isRefreshing}
              onPress={join}
            />
          </OnboardingFormLayout>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
