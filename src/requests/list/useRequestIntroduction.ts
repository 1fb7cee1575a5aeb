import { useTexts } from "#/i18n/entityLabels";
import { getLearnMore, getTutorialModal } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";

/** Two screens that explain requests. The button of each leads to the form. */
export function useRequestIntroduction(componentId: string, onCreate?: () => void) {
  const { t, labels } = useTexts();
  const lower = { request: labels.request.toLowerCase(), team: labels.team.toLowerCase() };
  const describeTitle = t("work-requests-list::bulletPoints.describe");
  const waitTitle = t("work-requests-list::bulletPoints.wait");

  return {
    showTutorial: () =>
      void navigation.showModal(
        getTutorialModal({
          icon: WorkOrderInboxImage,
          title: t("work-requests-list::title.firstRequest", labels),
          bulletPoints: [
            { title: describeTitle, subtext: t("work-requests-list::bulletPoints.describeSubtext") },
            { title: waitTitle, subtext: t("work-requests-list::bulletPoints.waitSubtext") },
            {
              title: t("work-requests-list::bulletPoints.track", labels),
              subtext: t("work-requests-list::bulletPoints.trackSubtext", labels),
            },
          ],
          callToAction: t("work-requests-list::actions.gotIt"),
          onAction: onCreate,
        }),
      ),
    learnMore: () =>
      void navigation.push(
        componentId,
        getLearnMore({
          title: labels.requests,
          bulletPoints: [
            { title: describeTitle, subtext: t("work-requests-list::bulletPoints.describeMore") },
            {
              title: waitTitle,
              subtext: t("work-requests-list::bulletPoints.waitMore", { ...labels, team: lower.team }),
            },
            {
              title: t("work-requests-list::bulletPoints.track", lower),
              subtext: t("work-requests-list::bulletPoints.trackMore", lower),
            },
          ],
          callToAction: onCreate && t("work-requests-list::actions.new", labels),
          onAction: onCreate,
        }),
      ),
  };
}
