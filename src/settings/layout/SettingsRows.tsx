import { ActionSectionRow, type ActionSectionRowProps } from "#/ui/rows/ActionSectionRow";

interface SettingsRow extends ActionSectionRowProps {
  text: string;
}

interface Props {
  /** Those without `onPress` are left out. */
  rows: readonly SettingsRow[];
  /** Draws a separator below the last row too, because something follows it. */
  endsWithSeparator?: boolean;
}

export const SettingsRows = ({ rows, endsWithSeparator = false }: Props) =>
  rows
    .filter(({ onPress }) => onPress)
    .map((row, index, shown) => (
      <ActionSectionRow
        key={row.text}
        textMaxLines={2}
        showBottomBorder={false}
        showSeparator={endsWithSeparator || index < shown.length - 1}
        {...row}
      />
    ));
