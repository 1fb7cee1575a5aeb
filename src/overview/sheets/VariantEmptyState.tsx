import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import type { OverviewStatusSheetVariant } from "#/layouts/props/onboarding";
import { OverviewSheetEmptyState } from "#/overview/sheets/OverviewSheetEmptyState";
import { PressableText } from "#/platform/controls/PressableText";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { ThumbsUpImage } from "#/ui/illustrations/noticeImages";
import { WorkOrderInboxImage, WorkOrdersAllDoneImage } from "#/ui/illustrations/workOrderImages";
import { Colors } from "#/theme/Colors";

interface Props {
  variant: OverviewStatusSheetVariant;
  onCreateWorkOrder: () => void;
  onGoToWorkOrders: () => void;
}

/** Nothing for the lists of the to-do cards, which open only where there are rows. */
export function VariantEmptyState({ variant, onCreateWorkOrder, onGoToWorkOrders }: Props) {
  const { t, labels } = useTexts();
  const { organization } = useAuthUserRole();
  const canCreate = useOrganizationPermissions().workOrders?.create;
  const button = canCreate
    ? { buttonText: t("workOrders::actions.createWorkOrder", labels), onPress: onCreateWorkOrder }
    : {};
  const allGood = { image: <ThumbsUpImage />, heading: t("overview::allGood") };

  switch (variant) {
    case "dueToday":
      return (
        <OverviewSheetEmptyState
          {...allGood}
          text={t("overview::noDueTodayWorkOrders", labels)}
          {...button}
        />
      );
    case "overdue":
      return (
        <OverviewSheetEmptyState {...allGood} text={t("overview::noOverdueWorkOrders", labels)} {...button} />
      );
    case "pendingRequests":
      return <OverviewSheetEmptyState {...allGood} text={t("overview::noPendingWorkRequests", labels)} />;
    case "highPriority":
      return (
        <OverviewSheetEmptyState
          image={<WorkOrdersAllDoneImage />}
          heading={t("overview::lookingGood")}
          text={t("overview::noHighPriorityWorkOrders", labels)}
          {...button}
        />
      );
    case "completed": {
      const link = (
        <PressableText role="link" style={{ color: Colors.textEmphasis }} onPress={onGoToWorkOrders}>
          {labels.workOrders}
        </PressableText>
      );
      const text = (
        <Trans
          i18nKey={canCreate ? "overview::seeWorkOrdersOrCreate" : "overview::seeWorkOrders"}
          values={{ orgName: organization?.name ?? "" }}
          components={{ link }}
        />
      );
      return (
        <OverviewSheetEmptyState
          image={<WorkOrderInboxImage />}
          heading={t("overview::letsGetWorkDone")}
          text={text}
          {...button}
        />
      );
    }
    default:
      return null;
  }
}
