import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { ChevronLink } from "#/people/teams/details/ChevronLink";
import { MembersRow } from "#/people/teams/details/MembersRow";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { NAV_BAR_HEIGHT } from "#/ui/containers/screenHeights";
import { Button } from "#/ui/controls/Button";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { DeletedNotice } from "#/ui/entities/detailsSections";
import { useLayout } from "#/ui/hooks/useLayout";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { Section } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  team: DetailedTeam;
  onNameHiddenChange: (isHidden: boolean) => void;
  onGoToEdit: () => void;
  onGoToMembers: () => void;
  onAddMembers: () => void;
  /** The sections of what the team is responsible for. */
  children: ReactNode;
}

/** On Android the top bar lies over the header. */
const TOP_SPACE = isAndroid ? NAV_BAR_HEIGHT : 0;

export function TeamDetailsView({
  team,
  onNameHiddenChange,
  onGoToEdit,
  onGoToMembers,
  onAddMembers,
  children,
}: Props) {
  const { t } = useTranslation();
  const words = { team: useEntityLabels().team.toLowerCase() };
  const { top } = useSafeAreaInsets();
  const { y, height, onLayout } = useLayout();
  const { name, color, img, description, canEdit } = team;
  const members = team.teamUsers;
  const count = members.length;
  const isSmall = !!canEdit && count < 2;

  return (
    <FormScrollView
      scrollEventThrottle={16}
      refreshControl={<AsyncRefreshControl />}
      onScroll={({ nativeEvent }) => onNameHiddenChange(nativeEvent.contentOffset.y > y + height - TOP_SPACE)}
    >
      <View style={[styles.header, { paddingTop: top }]}>
        <View style={styles.identity}>
          <TeamThumbnail name={name} color={color} img={img} size={88} />
          <ThemedText
            role="heading"
            color="textDefault"
            size="VeryHuge"
            weight="SemiBold"
            textAlign="center"
            style={styles.name}
            onLayout={onLayout}
          >
            {name}
          </ThemedText>
        </View>
        <DeletedNotice kind="team" archivedAt={team.archivedAt} />
        {count > 0 && (
          <MembersRow
            members={members}
            color={color || Colors.accent}
            onAdd={canEdit && !isSmall ? onAddMembers : undefined}
          />
        )}
        {count > 0 && !isSmall && (
          <View style={styles.membersLink}>
            <ChevronLink
              text={t("teams-details::actions.seeCountMember", { count })}
              onPress={onGoToMembers}
            />
          </View>
        )}
      </View>
      <Section.Separator />
      <Section
        title={t("teams-details::aboutTeam", words)}
        titleAction={
          canEdit &&
          !description?.text && (
            <ChevronLink text={t("teams-details::actions.addDescription")} onPress={onGoToEdit} />
          )
        }
      >
        {(!!description?.text || !canEdit) && (
          <View style={styles.block}>
            {description?.text ? (
              <ThemedText color="textDefault" size="Normal">
                <CopyableTokenizedText {...description} />
              </ThemedText>
            ) : (
              <ThemedText color="textSupporting" size="Normal" style={styles.italic}>
                {t("teams-details::noDescription", words)}
              </ThemedText>
            )}
          </View>
        )}
      </Section>
      <Section.Separator />
      {isSmall && (
        <>
          <Section title={t("teams-details::membersCount", { count })}>
            <View style={styles.block}>
              <ThemedText color="textDefault" size="Normal" textAlign="center">
                {t(count === 1 ? "teams-details::oneTeamUser" : "teams-details::emptyTeamUser", words)}
                {"\n"}
                {t("teams-details::smallTeamText", words)}
              </ThemedText>
              <Button text={t("teams-details::actions.addMembers")} isFlex={false} onPress={onAddMembers} />
            </View>
          </Section>
          <Section.Separator />
        </>
      )}
      {children}
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  header: { gap: 2 * baseUnit, paddingBottom: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
  identity: {
    alignItems: "center",
    gap: 1.5 * baseUnit,
    paddingTop: TOP_SPACE,
    paddingHorizontal: 2 * baseUnit,
  },
  // As wide as the screen: a long word would be cut at both sides.
  name: { alignSelf: "stretch" },
  membersLink: {
    alignItems: "center",
    paddingTop: 2 * baseUnit,
    borderTopWidth: borderWidth,
    borderColor: Colors.borderSubtle,
  },
  block: { gap: 2 * baseUnit, paddingHorizontal: 2 * baseUnit, paddingBottom: 2 * baseUnit },
  italic: { fontStyle: "italic" },
});
