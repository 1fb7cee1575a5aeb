/*
 * Draws a switch in a row that can be pressed as a whole. Both the row and the switch call the
 * same toggle, which reports the opposite of the current prop; the value itself is held by the
 * parent.
 */
import { useTranslation } from "#/i18n/i18n";
import { Switch } from "#/ui/controls/Switch";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { FilterRowHeader } from "#/workorders/shared/filters/rows/FilterRowHeader";
import { filterRowStyle } from "#/workorders/shared/filters/rows/filterRowStyle";

interface Props {
  showUnreadsFirst: boolean;
  onShowUnreadsFirstChange: (choice: { showUnreadFirst: boolean }) => void;
}

export function ShowUnreadFirstRow({ showUnreadsFirst, onShowUnreadsFirstChange }: Props) {
  const { t } = useTranslation();
  const title = t("work-orders-list-filters::showUnreadFirst");
  // Ignores the value that the switch hands over, so that a press on the row, which has no such
  // value, gives the same result.
  const toggle = () => onShowUnreadsFirstChange({ showUnreadFirst: !showUnreadsFirst });
  return (
    // Without a role, as screen readers would take the row for a second switch.
    <Touchable
      role="none"
      tabIndex={-1}
      underlayColor={Colors.lightGray}
      style={filterRowStyle}
      onPress={toggle}
    >
      <FilterRowHeader
        title={title}
        value={<Switch aria-label={title} value={showUnreadsFirst} onValueChange={toggle} />}
        icon="none"
      />
    </Touchable>
  );
}
