import { type ReactNode } from "react";
import type { PickedTeam } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import type { OverviewStatusSheetVariant } from "#/layouts/props/onboarding";
import { figures } from "#/overview/figures/figures";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { WorkOrderPlaceholderImage2 } from "#/ui/illustrations/workOrderImages";

const SIZE = 24;

export function useVariantHeader(
  variant: OverviewStatusSheetVariant,
  team: PickedTeam | null | undefined,
): { icon: ReactNode; title: string } {
  const { t, labels } = useTexts();
  const { user } = useAuthUserRole();
  const placeholder = <WorkOrderPlaceholderImage2 width={SIZE} height={SIZE} />;

  switch (variant) {
    case "assignedToMe":
      return {
        icon: user?.img ? <UserAvatar src={user.img} size={SIZE} /> : placeholder,
        title: t("workOrders::assignedToMe"),
      };
    case "selectedTeam":
      if (!team) return { icon: placeholder, title: t("workOrders::assignedToMyTeams", labels) };
      return {
        icon: <TeamThumbnail {...team} size={SIZE} />,
        title: t("overview::workOrdersAssignedToTeam", { ...labels, teamName: team.name }),
      };
    case "everythingElse":
      return { icon: placeholder, title: t("overview::everythingElse") };
    default: {
      const { Icon, color, title } = figures[variant];
      return { icon: <Icon size={SIZE} fill={color} />, title: t(title, labels) };
    }
  }
}
