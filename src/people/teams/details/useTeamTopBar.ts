import { useEffect, useState } from "react";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";

/** Shows the team's name in the top bar once it has scrolled out of sight; on Android, on the team's colour. */
export function useTeamTopBar(componentId: string, { name, color }: DetailedTeam) {
  const [isNameHidden, setNameHidden] = useState(false);
  const teamColor = color || Colors.accent;
  const androidTint = isNameHidden ? Colors.white : teamColor;
  const buttonColor = isAndroid ? androidTint : undefined;

  useEffect(() => {
    navigation.mergeOptions(componentId, {
      topBar: {
        title: { text: isNameHidden ? name : "", color: buttonColor },
        noBorder: !isNameHidden,
        backButton: { color: buttonColor },
        ...(isAndroid && {
          drawBehind: true,
          backgroundColor: isNameHidden ? teamColor : "transparent",
          elevation: isNameHidden ? 6 : 0,
        }),
      },
    });
  }, [componentId, name, teamColor, buttonColor, isNameHidden]);

  return { buttonColor, onNameHiddenChange: setNameHidden };
}
