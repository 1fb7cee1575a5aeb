import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlusCountBubble } from "#/ui/avatars/PlusCountBubble";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";

interface Team {
  __typename?: "Team";
  name: string;
  color?: string | null;
  img?: string | null;
}

interface User {
  __typename?: "User";
  img?: string | null;
}

interface Props {
  teams?: readonly Team[];
  users?: readonly User[];
  userCount?: number | null;
  size: number;
  maxImageCount?: number;
  style?: StyleProp<ViewStyle>;
}

/** Teams and people as overlapping pictures, and a bubble for those that don't fit. */
export function StackedAvatars({
  teams = [],
  users = [],
  userCount,
  size,
  maxImageCount = 4,
  style: stackStyle,
}: Props) {
  const items = [...teams, ...users];
  if (items.length === 0) return null;
  const total = (userCount ?? users.length) + teams.length;
  const shown = items.length > maxImageCount ? items.slice(0, maxImageCount - 1) : items;
  return (
    <View style={[styles.stack, stackStyle]}>
      {shown.map((item, index) => {
        const style = (index < shown.length - 1 || total > shown.length) && styles.overlapped;
        return "name" in item ? (
          <TeamThumbnail
            key={index}
            name={item.name}
            color={item.color}
            img={item.img}
            size={size}
            style={style}
          />
        ) : (
          <UserAvatar key={index} src={item.img} size={size} styles={style} />
        );
      })}
      {total > shown.length && <PlusCountBubble count={total - shown.length} size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flexDirection: "row" },
  overlapped: { marginRight: -2 },
});
