/*
 * Shows the four text inputs of the kit side by side in the same ten states. The outer loop runs
 * over the keys of `inputs` and makes one section for each component, and the inner loop mounts
 * one `Input` per entry of `states`. Each `Input` keeps its own text, so typing in one field
 * leaves the others as they are.
 */
import { type ComponentProps, useState } from "react";
import { View } from "react-native";
import { Colors } from "#/theme/Colors";
import { CodeScanIcon } from "#/theme/icons/barIcons";
import { Example } from "#/ui/gallery/Example";
import { SearchIcon } from "#/ui/icons/actions";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { MAX_TITLE_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";

/**
 * The keys do double duty: they form the type of `kind` and the titles of the sections. A
 * component added here gets a section with all the states, so it has to accept the props of
 * `BorderedTextInput`.
 */
const inputs = { BorderedTextInput, RowTextInput, UnderlineTextInput, FloatingLabelTextInput };

interface Props extends ComponentProps<typeof BorderedTextInput> {
  kind: keyof typeof inputs;
}

/**
 * The given `value` only seeds the state. `value` and `onChangeText` come after the spread so that
 * the local state wins, while the placeholder comes before it and can be replaced by a state.
 */
function Input({ kind, value: initial = "", ...props }: Props) {
  const [value, setValue] = useState(initial);
  const Kind = inputs[kind];
  return (
    <View>
      <Kind placeholder="Name of the pump" {...props} value={value} onChangeText={setValue} />
    </View>
  );
}

const LONG = "The bearing on the drive side runs hot after two hours and has to be greased by hand. ";

/**
 * `LONG` has 86 characters, so three of them make 258, and the slice cuts that to exactly 240. The
 * two single-word texts have 230 and 262 characters and no spaces to break at.
 */
const states: Omit<Props, "kind">[] = [
  {},
  { value: "Boiler feed pump" },
  { value: "Boiler feed pump", errorText: "Another asset has this name." },
  { value: "Boiler feed pump", warningText: "This name is hard to find." },
  { value: "x".repeat(230), warningLength: MAX_TITLE_CHAR_LIMIT },
  { value: "x".repeat(262), warningLength: MAX_TITLE_CHAR_LIMIT, errorText: "Too long" },
  { value: LONG.repeat(3), multiline: true },
  {
    value: LONG.repeat(3).slice(0, 240),
    multiline: true,
    style: { maxHeight: 96 },
    warningLength: MAX_TITLE_CHAR_LIMIT,
  },
  { value: "Read only", editable: false },
  {
    value: "With icons",
    prepend: <BorderedTextInput.PrependImage source={SearchIcon} />,
    append: <CodeScanIcon fill={Colors.accent} />,
  },
];

/**
 * The index is good enough as a key because `states` is constant and is never reordered.
 */
export const InputsGallery = () =>
  (Object.keys(inputs) as Props["kind"][]).map((kind) => (
    <Example key={kind} title={kind} padded={kind !== "RowTextInput"}>
      {states.map((state, index) => (
        <Input key={index} kind={kind} {...state} />
      ))}
    </Example>
  ));
