import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getLearnMore, getTutorialModal } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";

interface Options {
  componentId: string;
  organizationName: string;
  onCreateWorkOrder?: () => void;
}

/** Tells people who have no work orders yet what they are good for. */
export function useCreateIntroduction({ componentId, organizationName, onCreateWorkOrder }: Options) {
  const { t, labels } = useTexts();
  const firstPoints = [
    { title: t("workOrders::learnMore.title1"), subtext: t("workOrders::learnMore.subtext1") },
    { title: t("workOrders::learnMore.title2", labels), subtext: t("workOrders::learnMore.subtext2") },
  ];

  return {
    onCreateFirst: () =>
      navigation.showModal(
        getTutorialModal({
          icon: WorkOrderInboxImage,
          title: t("workOrders::onboardingCreate.title", { ...labels, organization: organizationName }),
          bulletPoints: [
            ...firstPoints,
            {
              title: t("workOrders::trackYourWorkOrder", { ...labels, count: ObjectCount.ONE }),
              subtext: t("workOrders::onboardingCreate.bpSubTitle", {
                ...labels,
                team: labels.team.toLowerCase(),
              }),
            },
          ],
          callToAction: t("actions.gotIt"),
          onAction: onCreateWorkOrder,
        }),
      ),
    onLearnMore: () =>
      navigation.push(
        componentId,
        getLearnMore({
          title: labels.workOrders,
          bulletPoints: [
            ...firstPoints,
            {
              title: t("workOrders::trackYourWorkOrder", { ...labels, count: ObjectCount.MULTIPLE }),
              subtext: t("workOrders::learnMore.subtext3", labels),
            },
          ],
          callToAction: t("workOrders::actions.newWorkOrder", labels),
          onAction: onCreateWorkOrder,
        }),
      ),
  };
}
