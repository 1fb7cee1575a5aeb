/*
 * Lays out a team's members as a centred row of overlapping avatars, followed by a button for
 * adding members if `onAdd` is given. A row that would be too long is cut and gets a disc with
 * dots after its avatars.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import type { ITeamDetailsTeamUserFragment } from "#/people/teams/data/TeamDetailsTeamUser.generated";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Dots } from "#/theme/icons/barIcons";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Touchable } from "#/ui/controls/Touchable";
import { PlusIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * Avatars and discs share this size, which keeps the row at one height.
 */
const teamUserThumbnailSize = 46;
/** How many members fit, the button counting as one. */
const PLACES = 6;
/** How many are shown, followed by dots, if there are more. */
const SHOWN_WHEN_CUT = 4;

interface Props {
  members: readonly ITeamDetailsTeamUserFragment[];
  color: string;
  onAdd?: () => void;
}

export function MembersRow({ members, color, onAdd }: Props) {
  const { t } = useTranslation();
  // Without the button 6 members fit and 7 are cut; with it 5 fit and 6 are cut. A cut row has 4
  // avatars, the dots and perhaps the button, so it stays within the 6 places.
  const isCut = members.length + (onAdd ? 1 : 0) > PLACES;
  return (
    <View style={styles.row}>
      {(isCut ? members.slice(0, SHOWN_WHEN_CUT) : members).map(({ id, user }) => (
        <UserAvatar key={id} src={user.img} size={teamUserThumbnailSize} styles={styles.ring} />
      ))}
      {isCut && (
        <View style={[styles.disc, styles.ring, { backgroundColor: color }]}>
          <Dots fill={Colors.white} />
        </View>
      )}
      {onAdd && (
        <Touchable
          aria-label={t("teams-details::actions.addMembers")}
          style={[styles.disc, styles.ring, styles.pill]}
          onPress={onAdd}
        >
          <PlusIcon fill={Colors.white} size={16} />
          <ThemedText color="textInverted" size="Medium">
            {t("actions.add")}
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The negative margin of `ring` makes neighbours overlap by `baseUnit`, and the row's right
 * padding makes up for the margin of the last one. `disc` sets only a minimum width, so that the
 * pill can grow with its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", paddingRight: baseUnit },
  ring: { marginRight: -baseUnit, borderWidth: 1, borderColor: Colors.white },
  disc: {
    minWidth: teamUserThumbnailSize,
    height: teamUserThumbnailSize,
    borderRadius: teamUserThumbnailSize / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  pill: {
    flexDirection: "row",
    gap: baseUnit / 2,
    paddingHorizontal: 2 * baseUnit,
    backgroundColor: Colors.accent,
  },
});
