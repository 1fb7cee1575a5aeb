/*
 * Lays out a work order as a card: a thumbnail beside the title, the creator, the status and the
 * number, with an optional button below a dividing line. Everything shown comes in as props and
 * nothing is loaded here, so it also works where only these few values are known. The card takes
 * the full width of its parent.
 */
import { StyleSheet, View } from "react-native";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Thumbnail, type ThumbnailProps } from "#/ui/avatars/Thumbnail";
import { Button } from "#/ui/controls/Button";
import { WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { ThemedText } from "#/ui/text/ThemedText";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";

interface Props {
  title: string;
  creatorName: string;
  /** Its number in the organization. */
  seqId: number;
  status: IWorkOrderStatus;
  /**
   * Without one, the `Thumbnail` still gets `WorkOrderPlaceholder` to fall back on.
   */
  thumbnail?: ThumbnailProps["thumbnail"];
  /**
   * Matters only together with `onPress`. A caller that passes `onPress` should pass this too,
   * since the default is an empty label.
   */
  buttonText?: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** A shared work order at a glance. */
export function WorkOrderSnapshotCard({
  title,
  creatorName,
  seqId,
  status,
  thumbnail,
  buttonText = "",
  onPress,
}: Props) {
  // `i18n` is needed besides `t` for the `context` of the "created by" sentence, which lets its
  // wording agree with the gender that the current language gives to "work order".
  const { t, i18n } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.workOrder}>
        <Thumbnail thumbnail={thumbnail} placeholder={WorkOrderPlaceholder} size={56} />
        <View style={styles.texts}>
          <ThemedText color="textDefault" size="Normal" weight="SemiBold">
            {title}
          </ThemedText>
          <ThemedText color="textSupporting" size="Small">
            {t("createdByUser", {
              user: creatorName,
              context: getGenderContextForEntityLabel(i18n, "workOrder"),
            })}
          </ThemedText>
          <View style={styles.line}>
            <WorkOrderStatusBadge status={status} fontSize={Fonts.sizeSmall} />
            <ThemedText color="textSupporting" size="Small">{`#${seqId}`}</ThemedText>
          </View>
        </View>
      </View>
      {onPress && (
        <View style={styles.action}>
          <Button text={buttonText} onPress={onPress} />
        </View>
      )}
    </View>
  );
}

/**
 * `texts` takes the width beside the thumbnail, so that `space-between` in `line` can push the
 * badge and the number to opposite edges; a `seqId` of 42 reads "#42" there. The divider belongs
 * to `action`, so it disappears along with the button.
 */
const styles = StyleSheet.create({
  card: {
    width: "100%",
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  workOrder: { flexDirection: "row", gap: 2 * baseUnit, padding: 2 * baseUnit },
  texts: { flex: 1, gap: baseUnit / 2 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: baseUnit },
  action: {
    flexDirection: "row",
    padding: 2 * baseUnit,
    borderTopWidth: borderWidth,
    borderTopColor: Colors.borderSubtle,
  },
});
