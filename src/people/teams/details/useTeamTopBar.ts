import { useEffect, useState } from "react";
import { makeMoreOptionsButton } from "#/layouts/buttons";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";

/** Once the name has scrolled out of sight the top bar shows it, on Android in the team's colour. Gives what tells it. */
export function useTeamTopBar(componentId: string, { name, color, canEdit, canArchive }: DetailedTeam) {
  const [isNameHidden, setNameHidden] = useState(false);
  const hasOptions = canEdit || canArchive;

  useEffect(() => {
    const teamColor = color || Colors.accent;
    const androidTint = isNameHidden ? Colors.white : teamColor;
    const tint = isAndroid ? androidTint : undefined;
    navigation.mergeOptions(componentId, {
      topBar: {
        title: { text: isNameHidden ? name : "", color: tint },
        noBorder: !isNameHidden,
        backButton: { color: tint },
        rightButtons: hasOptions ? [makeMoreOptionsButton("SeeMoreOptions", tint)] : [],
        ...(isAndroid && {
          drawBehind: true,
          backgroundColor: isNameHidden ? teamColor : "transparent",
          elevation: isNameHidden ? 6 : 0,
        }),
      },
    });
  }, [componentId, name, color, hasOptions, isNameHidden]);

  return setNameHidden;
}
