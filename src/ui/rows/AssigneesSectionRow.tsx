import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { Assignee } from "#/layouts/props/entities";
import { baseUnit } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { SectionRow, type SectionRowProps } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";

const THUMBNAIL_SIZE = 22;

interface Props extends Omit<SectionRowProps, "content"> {
  assignees: readonly Assignee[];
}

/** Shows who is assigned: the first by name, and how many others. */
export function AssigneesSectionRow({ assignees, ...row }: Props) {
  const { t } = useTranslation();
  const [first, ...others] = assignees;
  if (!first) return <SectionRow {...row} content={t("common::actions.choose")} />;
  return (
    <SectionRow
      {...row}
      content={
        <View style={styles.content}>
          {first.__typename === "User" ? (
            <UserAvatar src={first.img} size={THUMBNAIL_SIZE} />
          ) : (
            <TeamThumbnail name={first.name} color={first.color} img={first.img} size={THUMBNAIL_SIZE} />
          )}
          <ThemedText color="textDefault" size="Small" weight="Normal" numberOfLines={1} style={styles.name}>
            {first.__typename === "User" ? getFullName(first) : first.name}
          </ThemedText>
          {others.length > 0 && (
            <ThemedText color="textDefault" size="Small" weight="Normal" style={styles.others}>
              {", "}
              <ThemedText color="textEmphasis" weight="Medium">
                +{others.length}
              </ThemedText>
            </ThemedText>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  others: { flexShrink: 0 },
  name: { flexShrink: 1, marginLeft: baseUnit },
});
