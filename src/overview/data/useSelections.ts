import { startOfDay } from "date-fns";
import type { PickedTeam } from "#/data/pickedEntities";
import { getSelections } from "#/overview/data/getSelections";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

const getToday = (now: Date) => startOfDay(now).getTime();

/** The selections for the signed-in person. At midnight they move on to the new day. */
export function useSelections(
  teams: readonly { id: number }[] | null | undefined,
  selectedTeam: PickedTeam | null | undefined,
) {
  const { user } = useAuthUserRole();
  const today = useAtThisMoment(getToday);
  return getSelections({
    userId: user?.id ?? 0,
    teamIds: teams?.map(({ id }) => id) ?? [],
    selectedTeamId: selectedTeam?.id,
    today,
  });
}
