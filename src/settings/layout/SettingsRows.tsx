import { ActionSectionRow, type ActionSectionRowProps } from "#/ui/rows/ActionSectionRow";

interface SettingsRow extends ActionSectionRowProps {
  text: string;
}

interface Props {
  /** Those without `onPress` are left out. */
  rows: readonly SettingsRow[];
}

export const SettingsRows = ({ rows }: Props) =>
  rows
    .filter(({ onPress }) => onPress)
    .map((row) => <ActionSectionRow key={row.text} textMaxLines={2} showSeparator {...row} />);
