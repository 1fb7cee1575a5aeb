import DateTimePicker from "@react-native-community/datetimepicker";

export interface TimePickerProps {
  value: Date;
  /** What a screen reader calls it. */
  label: string;
  onChange: (time: Date) => void;
  /** The system's own dialog has gone. */
  onClose: () => void;
  /** Instead of `onClose`, if no time was chosen there. */
  onDismiss: () => void;
}

/** The system's dialog, open for as long as this is shown. */
export const TimePicker = ({ value, onChange, onClose, onDismiss }: TimePickerProps) => (
  <DateTimePicker
    mode="time"
    value={value}
    onValueChange={(_event, time) => {
      onChange(time);
      onClose();
    }}
    onDismiss={onDismiss}
  />
);
