/*
 * Shows the signed-in person's picture, name and role, with their email address and phone number
 * below. Every way to change something here, be it the card's own edit action or a row that lacks
 * its value, leads to the same `onEdit`.
 */
import { StyleSheet } from "react-native";
import type { AuthUser } from "#/data/storage/AuthUser";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { getOrgReadableRole } from "#/people/shared/roles";
import { PictureCard } from "#/settings/layout/PictureCard";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { EmailIcon, PhoneIcon } from "#/ui/icons/settings";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  user: AuthUser["user"];
  onEdit: () => void;
}

/**
 * Without a role the line under the name is left out, as `subText` is then undefined.
 */
export function ProfileCard({ user, onEdit }: Props) {
  const { i18n } = useTranslation();
  return (
    <PictureCard
      img={user.img}
      name={getFullName(user)}
      subText={user.role ? getOrgReadableRole(i18n, user.role) : undefined}
      onEdit={onEdit}
    >
      <ContactRow icon={EmailIcon} value={user.email} addText="+ Add Email Address" onAdd={onEdit} />
      <ContactRow icon={PhoneIcon} value={user.phoneNumber} addText="+ Add Phone Number" onAdd={onEdit} />
    </PictureCard>
  );
}

interface RowProps {
  icon: IconComponent;
  /**
   * Null, undefined and an empty string all count as missing.
   */
  value?: string | null;
  addText: string;
  onAdd: () => void;
}

/**
 * A row with a value only displays it and has no press handler. Without one it shows `addText` in
 * the emphasis color, and a press calls `onAdd`.
 */
const ContactRow = ({ icon: Icon, value, addText, onAdd }: RowProps) => (
  <Touchable style={styles.row} onPress={value ? undefined : onAdd}>
    <Icon size={20} fill={Colors.iconDefault} />
    <ThemedText
      color={value ? "textDefault" : "textEmphasis"}
      size="Medium"
      numberOfLines={1}
      style={styles.text}
    >
      {value || addText}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * baseUnit,
    minHeight: 6 * baseUnit,
    marginHorizontal: 2 * baseUnit,
    borderTopWidth: 1,
    borderTopColor: Colors.borderSubtle,
  },
  text: { flex: 1 },
});
