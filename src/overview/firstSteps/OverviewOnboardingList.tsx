/*
 * Leads a new organization through three first steps and shows its progress. The service's counts
 * decide what is done, not the presses: a step opens a screen and hands it `onDone`, which
 * refetches the counts, and these mark the card and move the bar. Changes made elsewhere lead to
 * the same refetch. Skipping goes another way: a mutation reports it, and on success the parent
 * gets a banner to show and is asked to refetch the tutorials.
 */
import { StyleSheet } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialId, ITutorialPlatform } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateAsset } from "#/layouts/assets";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { useUpdateUserTutorialsMutation } from "#/onboarding/shared/useUpdateUserTutorialsMutation";
import { refetchAll } from "#/overview/data/refetchAll";
import { useOverviewEntityCountQuery } from "#/overview/data/useOverviewEntityCountQuery";
import { type OnboardingStep, OverviewOnboardingCard } from "#/overview/firstSteps/OverviewOnboardingCard";
import { OverviewSection } from "#/overview/page/OverviewSection";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { ProgressBar } from "#/ui/feedback/ProgressBar";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * The skip mutation needs it in two of its variables, which must agree.
 */
const platform = ITutorialPlatform.Native;
/** Shown before anything is done, so that the bar looks like one. */
const SLIVER = 0.02;

interface Props {
  componentId: string;
  /**
   * Called after a successful skip. The list doesn't hide itself; that is left to the parent.
   */
  onRefetchUserTutorials: () => void;
  onSetBanner: (banner: BannerRecord) => void;
}

/** What a new organization does first. The service decides when it has been shown long enough. */
export function OverviewOnboardingList({ componentId, onRefetchUserTutorials, onSetBanner }: Props) {
  const { t, labels } = useTexts();
  const { organization } = useAuthUserRole();
  const query = useOverviewEntityCountQuery();
  const goToInvite = useGoToInvite(componentId);
  const updateUserTutorials = useUpdateUserTutorialsMutation();
  const { submit } = useSubmission();

  // Undefined until the query has answered; until then no step counts as done.
  const counts = query.data?.me?.organization;
  const onDone = () => refetchAll(query);
  // The steps can also be taken on the other tabs.
  useRefreshAfterChanges(componentId, onDone);
  // Work orders and assets count from the first, users only from the second, as the signed-in
  // person is one already. Counts of 3 work orders, 1 user and 0 assets thus complete the first
  // step alone. `cardColour` is also the key of the card in the list, so no two steps may share
  // one.
  const steps: OnboardingStep[] = [
    {
      text: t("overview::newUser.createFirstWorkOrder", {
        ...labels,
        organizationName: organization?.name ?? "",
      }),
      textTheme: "dark",
      cardColour: Colors.accentTint,
      completed: !!counts?.workOrderCount,
      onPress: () => void navigation.push(componentId, getCreateWorkOrder({ onDone })),
    },
    {
      text: t("overview::newUser.inviteYourTeamToZelmorant", labels),
      textTheme: "light",
      cardColour: Colors.accent,
      completed: (counts?.usersCount ?? 0) > 1,
      onPress: () => goToInvite({ onInviteSuccess: onDone }),
    },
    {
      text: t("overview::newUser.getWorkDoneByAddingAssetsLocations", labels),
      textTheme: "light",
      cardColour: Colors.darkBlue,
      completed: !!counts?.assetsCount,
      onPress: () => void navigation.push(componentId, getCreateAsset({ onDone })),
    },
  ];
  // A share between 0 and 1: one step of three gives 0.33. The bar shows `SLIVER` instead of 0,
  // while analytics get the plain share.
  const progress = steps.filter(({ completed }) => completed).length / steps.length;

  // Reports `SKIP` as the one completed step and nothing as remaining, whatever the cards show.
  const skip = () => {
    // Recorded before the request goes out, so skips that then fail are counted too.
    Analytics.trackMutation("handleSkip", { percentComplete: progress });
    return runSingleMutation(
      updateUserTutorials({
        variables: {
          input: {
            completedSteps: ["SKIP"],
            remainingSteps: [],
            tutorialId: ITutorialId.OverviewFirstSteps,
            platform,
          },
          tutorialInput: { platform, supportedSteps: [] },
        },
      }),
      {
        // After a failure neither call is made, so no banner claims a skip that wasn't stored. The
        // banner goes to the parent because this list may be gone once the tutorials are
        // refetched, and would take a banner of its own with it.
        onSuccess() {
          onSetBanner(BannerContainer.makeSuccess(t("overview::newUser.skippedFirstSteps")));
          onRefetchUserTutorials();
        },
      },
    );
  };

  return (
    <OverviewSection
      title={t("overview::newUser.firstStepsWithZelmorant")}
      titleAction={
        <Touchable hitSlop={2 * baseUnit} onPress={() => void submit(skip)}>
          <ThemedText color="accent" size="Smaller" weight="Medium" style={styles.skip}>
            {t("actions.skip")}
          </ThemedText>
        </Touchable>
      }
    >
      <ProgressBar progress={progress || SLIVER} color="accent" style={styles.progress} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {steps.map((step) => (
          <OverviewOnboardingCard key={step.cardColour} {...step} />
        ))}
      </ScrollView>
    </OverviewSection>
  );
}

const styles = StyleSheet.create({
  skip: { textTransform: "uppercase" },
  progress: { marginHorizontal: 2 * baseUnit },
  cards: { gap: 2 * baseUnit, padding: 2 * baseUnit, paddingBottom: baseUnit },
});
