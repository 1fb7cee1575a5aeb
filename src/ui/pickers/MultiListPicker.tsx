import { type ReactNode, use, useEffect, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { AIM_TIME } from "#/platform/controls/aimTime";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { CheckMark } from "#/ui/controls/CheckBox";
import { Radio } from "#/ui/controls/Radio";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { SectionList } from "#/ui/lists/SectionList";
import { RefetchContext } from "#/ui/lists/useAsyncRefresh";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { PickedChips } from "#/ui/pickers/PickedChips";
import { getPickedKey, type PickedValue, resolvePickedValues } from "#/ui/pickers/pickedValues";
import { ListRow } from "#/ui/rows/ListRow";
import { RowLineContext } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";

const THUMBNAIL_SIZE = 36;

export interface PickerSection<Value> {
  title?: string;
  data: readonly Value[];
  /** Without it the row shows the picture that `getRowInfo` gives. */
  renderThumbnail?: (item: Value, size: number) => ReactNode;
  /** Gives what is shown instead of the row's plain text. */
  decorateItemText?: (text: string) => ReactNode;
  /** Says whose text is decorated; by default all. */
  decorateFilter?: (item: Value) => boolean;
}

interface RowInfo {
  text: string;
  subText?: string | null;
  /** The address of a picture. Of several, the first is shown. */
  img?: string | readonly string[] | null;
  /** A link of its own, below the row that is picked: screen readers don't find one within another. */
  link?: ReactNode;
}

interface PickReport<Value> {
  action: "select" | "deselect" | "clear";
  value?: Value;
}

interface Props<Value extends PickedValue> {
  sections: readonly PickerSection<Value>[];
  getRowInfo: (item: Value) => RowInfo;
  /** In the order in which they were picked. */
  pickedValues: readonly Value[];
  onPick: (values: Value[], report: PickReport<Value>) => void;
  singleOnly?: boolean;
  /** Adds "Unselect all". With `singleOnly` it lets the picked value be removed from the strip above the list. */
  canClearSelection?: boolean;
  selectStyle?: "check" | "radio";
  /** true by default: the picked values are shown in a strip above the list. */
  showSelectionList?: boolean;
  emptyState?: ReactNode;
  footer?: ReactNode;
  decoratePickedValueStyle?: (text: string) => StyleProp<ViewStyle>;
}

function RowWithLink({ row, link }: Record<"row" | "link", ReactNode>) {
  const hasLine = use(RowLineContext);
  return (
    <View style={[styles.withLink, hasLine && styles.bottomBorder]}>
      <RowLineContext value={false}>{row}</RowLineContext>
      <View style={styles.link}>{link}</View>
    </View>
  );
}

function Picker<Value extends PickedValue>({
  sections,
  getRowInfo,
  pickedValues,
  onPick,
  singleOnly = false,
  canClearSelection = false,
  selectStyle = "check",
  showSelectionList = true,
  emptyState,
  footer,
  decoratePickedValueStyle,
}: Props<Value>) {
  const { t } = useTranslation();
  const pickedKeys = new Set(pickedValues.map(getPickedKey));
  // Room for them from the start: the first pick would push another row under the next tap.
  const hasChips = showSelectionList && (!singleOnly || pickedValues.length > 0);
  const hasRows = sections.some(({ data }) => data.length > 0);

  const pick = (value: Value) =>
    onPick(resolvePickedValues(pickedValues, value, singleOnly), {
      action: pickedKeys.has(getPickedKey(value)) ? "deselect" : "select",
      value,
    });

  // As a text: a letter in the search, or an answer, that leaves all rows where they are doesn't count.
  const order = sections.flatMap(({ data }) => data.map(getPickedKey)).join();
  const aimedAt = useRef(order);
  useEffect(() => {
    const timer = setTimeout(() => (aimedAt.current = order), AIM_TIME);
    return () => clearTimeout(timer);
  }, [order]);

  /** Not if a new row has just pushed this one under the finger, and the one that was there further down. */
  function pickRow(item: Value) {
    const rows = order.split(",");
    const place = rows.indexOf(getPickedKey(item));
    const aim = aimedAt.current.split(",")[place];
    if (aim === undefined || rows.indexOf(aim) <= place) pick(item);
  }

  const renderRow = (item: Value, section: PickerSection<Value>) => {
    const { text, subText, img, link } = getRowInfo(item);
    const { renderThumbnail, decorateItemText, decorateFilter } = section;
    const isChecked = pickedKeys.has(getPickedKey(item));
    const picture = typeof img === "string" ? img : img?.[0];
    const thumbnail =
      renderThumbnail?.(item, THUMBNAIL_SIZE) ??
      (picture ? <UserAvatar src={picture} size={THUMBNAIL_SIZE} /> : null);
    const isDecorated = !decorateFilter || decorateFilter(item);
    const row = (
      <ListRow
        role={singleOnly ? "radio" : "checkbox"}
        aria-checked={isChecked}
        onPress={() => pickRow(item)}
        leftIcon={
          (selectStyle === "radio" || thumbnail) && (
            <View style={styles.left}>
              {selectStyle === "radio" && <Radio isChecked={isChecked} size={24} />}
              {thumbnail}
            </View>
          )
        }
        body={
          <EntityRowTexts
            text={text}
            subText={subText}
            decorateText={isDecorated ? decorateItemText : undefined}
          />
        }
        rightIcon={selectStyle === "check" ? <CheckMark isChecked={isChecked} size={24} /> : null}
      />
    );
    return link ? <RowWithLink row={row} link={link} /> : row;
  };

  return (
    <KeyboardAvoidingWrapper>
      {hasChips && (
        <PickedChips
          values={pickedValues}
          getText={(value) => getRowInfo(value).text}
          getStyle={decoratePickedValueStyle}
          onRemove={!singleOnly || canClearSelection ? pick : undefined}
        />
      )}
      <SectionList
        style={styles.list}
        sections={hasRows || !emptyState ? sections : []}
        keyExtractor={(item: Value) => getPickedKey(item)}
        renderItem={({ item, section }) => renderRow(item, section)}
        renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
        // Rows that are already rendered must change their marks.
        extraData={pickedKeys}
        ListEmptyComponent={<View>{emptyState}</View>}
        ListFooterComponent={<>{sections.length > 0 && footer}</>}
        refreshControl={use(RefetchContext) && <AsyncRefreshControl />}
      />
      {!singleOnly && canClearSelection && pickedValues.length > 0 && (
        <BottomButtonBar
          leftButton={
            <Button
              text={t("common::actions.unselectAll")}
              btnStyle="lightOnDarkTheme"
              onPress={() => onPick([], { action: "clear" })}
            />
          }
        />
      )}
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  withLink: { backgroundColor: Colors.backgroundDefault },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  // Below the texts, and close to them.
  link: {
    marginTop: -1.5 * baseUnit,
    marginLeft: THUMBNAIL_SIZE + 2.5 * baseUnit,
    paddingBottom: baseUnit,
  },
  left: { flexDirection: "row", alignItems: "center", gap: baseUnit },
});

/** Picks one or several entities from a list with sections. The owner holds the picked values. */
export const MultiListPicker = Object.assign(Picker, {
  ThumbnailSize: THUMBNAIL_SIZE,
  CreateRow,
  resolvePickedValues,
});
