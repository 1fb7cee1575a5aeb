import type { CSSProperties } from "react";
import type { TimePickerProps } from "./TimePicker.tsx";

const twoDigits = (value: number) => String(value).padStart(2, "0");
const toText = (time: Date) => `${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;

/** The browser's own field. It stays until its owner takes it away. */
export const TimePicker = ({ value, label, onChange }: TimePickerProps) => (
  <input
    type="time"
    step={5 * 60}
    aria-label={label}
    // Uncontrolled: the owner may adjust the time, and that must not overwrite the digits while the person types.
    defaultValue={toText(value)}
    onChange={({ target }) => {
      const [hours, minutes] = target.value.split(":").map(Number);
      if (hours === undefined || minutes === undefined) return;
      const time = new Date(value);
      time.setHours(hours, minutes, 0, 0);
      onChange(time);
    }}
    onBlur={({ target }) => {
      target.value = toText(value);
    }}
    style={style}
  />
);

const style: CSSProperties = {
  boxSizing: "border-box",
  minHeight: 48,
  padding: "0 16px",
  border: "1px solid #b5c0c9",
  borderRadius: 4,
  background: "white",
  color: "#1a1a1a",
  font: '20px -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif',
};
