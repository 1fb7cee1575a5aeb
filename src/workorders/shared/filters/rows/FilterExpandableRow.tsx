/*
 * Draws a filter row that opens in place on a press and closes on the next. Whether it is open is
 * state of this row alone, so other rows stay as they are and a newly mounted row starts closed.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { FilterRowHeader, type FilterRowHeaderProps } from "#/workorders/shared/filters/rows/FilterRowHeader";
import { filterRowStyle } from "#/workorders/shared/filters/rows/filterRowStyle";

interface Props extends Omit<FilterRowHeaderProps, "icon"> {
  /** Drawn below the header while the row is open. Without it the row can't be opened. */
  renderChildren?: () => ReactNode;
}

export function FilterExpandableRow({ title, value, isDefaultValue, renderChildren }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Stands after useState, as hooks must run in the same order on each render, even if
  // renderChildren comes or goes.
  if (!renderChildren) {
    return (
      <View style={filterRowStyle}>
        <FilterRowHeader title={title} value={value} isDefaultValue={isDefaultValue} icon="none" />
      </View>
    );
  }
  // An open row blanks its value, and only then calls renderChildren, so a closed one builds no
  // options.
  return (
    <View style={filterRowStyle}>
      <Touchable
        underlayColor={Colors.lightGray}
        aria-expanded={isOpen}
        onPress={() => setOpen((wasOpen) => !wasOpen)}
      >
        <FilterRowHeader
          title={title}
          value={isOpen ? "" : value}
          isDefaultValue={isDefaultValue}
          icon={isOpen ? "open" : "closed"}
        />
      </Touchable>
      {isOpen && renderChildren()}
    </View>
  );
}
