import { StyleSheet, View } from "react-native";
import type { PartRowDraft } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { readCount } from "#/i18n/numbers";
import { getPartLocation2 } from "#/parts/shared/getPartLocation2";
import { PartQuantityText } from "#/parts/shared/PartQuantityText";
import { type ColorName, Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon, RemoveCircleIcon } from "#/ui/icons/actions";
import { InProgressIcon } from "#/ui/icons/states";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { CentsCurrencyText } from "#/ui/text/CentsCurrencyText";
import { ThemedText } from "#/ui/text/ThemedText";

const TEXTS = "parts::workOrderFormParts";

interface Props {
  row: PartRowDraft;
  offersOneTime: boolean;
  onChange: (changes: Partial<PartRowDraft>) => void;
  onRemove: () => void;
}

export function PartQuantityRow({
  row: { part, quantityUsed, noCopyOnRecurring },
  offersOneTime,
  onChange,
  onRemove,
}: Props) {
  const { t, labels } = useTexts();
  const { name, availableQuantity, minimumQuantity, unitCost } = part;
  const quantity = readCount(quantityUsed) ?? 0;
  // Several stores may have a part of the same name.
  const place = getPartLocation2(t, part);
  // A part may come with its name only: then nothing is known of its stock.
  const isShort = typeof availableQuantity === "number" && quantity > availableQuantity;
  return (
    <View role="group" aria-label={name} style={styles.section}>
      <ThemedText role="heading" aria-level={2} color="textDefault" size="Large" weight="Medium">
        {name}
      </ThemedText>
      {place && (
        <ThemedText color="textSupporting" size="Small">
          {place}
        </ThemedText>
      )}
      <ThemedText color="textSupporting" size="Small">
        {typeof availableQuantity === "number" && (
          <PartQuantityText
            quantity={availableQuantity}
            minimumQuantity={minimumQuantity}
            includeAvailableSuffix
          />
        )}
        {!!unitCost && (
          <>
            {" "}
            <CentsCurrencyText amount={unitCost} applyCustomStyle />
            {t(`${TEXTS}.perUnit`)}
          </>
        )}
      </ThemedText>
      <NumberField
        read={readCount}
        aria-label={t(`${TEXTS}.placeholder`)}
        placeholder={t(`${TEXTS}.placeholder`)}
        keyboardType={ZLKeyboardTypes.AllIntegers}
        returnKeyType="done"
        // It begins with 1: whoever then typed a 2 would take 12.
        selectTextOnFocus
        value={quantityUsed}
        warningText={isShort ? t(`${TEXTS}.warning`) : undefined}
        append={
          <ThemedText color="textSupporting" size="Small">
            {t("parts::partNeeded", { ...labels, count: Math.abs(quantity) })}
          </ThemedText>
        }
        onChangeText={(text) => onChange({ quantityUsed: text })}
      />
      <View style={styles.actions}>
        <RowAction icon={RemoveCircleIcon} color="danger" text={t("actions.remove")} onPress={onRemove} />
        {offersOneTime && (
          <RowAction
            icon={noCopyOnRecurring ? CloseIcon : InProgressIcon}
            color="textSupporting"
            text={t(noCopyOnRecurring ? `${TEXTS}.oneTime` : `${TEXTS}.carryInChain`)}
            onPress={() => onChange({ noCopyOnRecurring: !noCopyOnRecurring })}
          />
        )}
      </View>
    </View>
  );
}

interface ActionProps {
  icon: IconComponent;
  color: ColorName;
  text: string;
  onPress: () => void;
}

const RowAction = ({ icon: Picture, color, text, onPress }: ActionProps) => (
  <Touchable style={styles.action} onPress={onPress}>
    <Picture size={18} fill={Colors[color]} />
    <ThemedText color={color} size="Small">
      {text}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  section: {
    gap: baseUnit,
    marginTop: baseUnit,
    paddingTop: 2 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  actions: { flexDirection: "row", justifyContent: "space-between" },
  action: { flexDirection: "row", alignItems: "center", gap: baseUnit, minHeight: 6 * baseUnit },
});
