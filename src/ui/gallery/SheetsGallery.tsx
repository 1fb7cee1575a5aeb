/*
 * Opens bottom sheets, option lists and action sheets from buttons, and shows their headers and
 * rows directly on the page. Each example owns the flag that says whether its sheet is open; the
 * button sets it and the sheet's `onClose` clears it. Content inside a sheet doesn't touch that
 * flag but calls the `onCloseSheet` that the sheet hands to it. The action sheet has no such flag
 * and is shown by a call through the provider.
 */
import { type ComponentProps, useState } from "react";
import { showAlert } from "#/platform/controls/showAlert";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Button } from "#/ui/controls/Button";
import { Example } from "#/ui/gallery/Example";
import { ActionSheetProvider, useActionSheet } from "#/ui/sheets/ActionSheetProvider";
import { BottomSheet, type BottomSheetProps } from "#/ui/sheets/BottomSheet";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * `show` and `onClose` are left out because `SheetExample` controls them itself.
 */
type ExampleProps = Omit<BottomSheetProps, "show" | "onClose"> & { name: string };

/**
 * `show` and `onClose` follow the spread so that no example can override them, while `label` comes
 * before it and can be replaced. As each instance has its own state, one example can be nested in
 * the sheet of another.
 */
function SheetExample({ name, ...props }: ExampleProps) {
  const [isShown, setShown] = useState(false);
  return (
    <>
      <Button text={name} isFlex={false} onPress={() => setShown(true)} />
      <BottomSheet label={name} {...props} show={isShown} onClose={() => setShown(false)} />
    </>
  );
}

/**
 * Ids start at 0 but the names at 1, so id 1 belongs to "Organization 2".
 */
const ORGANIZATIONS = Array.from({ length: 30 }, (_, id) => ({ id, name: `Organization ${id + 1}` }));

const renderName = ({ name }: { name: string }) => <ThemedText size="Normal">{name}</ThemedText>;

/**
 * `count` cuts the shared list, which has 30 entries; a larger count would still give 30. The
 * selection starts at id 1, so the second row is marked at first.
 */
function OptionsExample({ count }: { count: number }) {
  const [isShown, setShown] = useState(false);
  const [selected, setSelected] = useState(1);
  // The type is taken from the props of `OptionsSheet` for this kind of option, so the parameters
  // need no types of their own and follow the sheet when it changes. Only the row at index 2, the
  // third, gets a count above zero.
  const renderRow: ComponentProps<typeof OptionsSheet<(typeof ORGANIZATIONS)[0]>>["components"]["Row"] = (
    option,
    index,
    onCloseSheet,
  ) => (
    <OptionRow
      option={option}
      image={<UserAvatar size={44} />}
      isSelected={option.id === selected}
      notificationsCount={index === 2 ? 12 : 0}
      label={renderName}
      onPress={() => {
        setSelected(option.id);
        // The choice is stored before the sheet is asked to close. The result is dropped with
        // `void` because a press handler has nobody to wait for it.
        void onCloseSheet();
      }}
    />
  );
  return (
    <>
      <Button text={`${count} options`} isFlex={false} onPress={() => setShown(true)} />
      <OptionsSheet
        options={ORGANIZATIONS.slice(0, count)}
        getId={({ id }) => id}
        show={isShown}
        onClose={() => setShown(false)}
        components={{
          Header: (
            <ThemedText role="heading" size="Large" weight="SemiBold" textAlign="center">
              Organizations
            </ThemedText>
          ),
          Row: renderRow,
        }}
      />
    </>
  );
}

/**
 * The two button indexes point into `options`: 2 is "Delete" and 3 is "Cancel". They have to be
 * changed along with the array when an entry is added or moved. The callback uses the index the
 * same way, so 1 puts "Send to a vendor" on the button, and an index without an entry gives
 * "none".
 */
function ActionSheetExample() {
  const { showActionSheetWithOptions } = useActionSheet();
  const [chosen, setChosen] = useState("Action sheet");
  const options = ["Edit", "Send to a vendor", "Delete", "Cancel"];
  return (
    <Button
      text={chosen}
      isFlex={false}
      onPress={() =>
        showActionSheetWithOptions(
          { title: "What would you like to do?", options, destructiveButtonIndex: 2, cancelButtonIndex: 3 },
          (index) => setChosen(options[index] ?? "none"),
        )
      }
    />
  );
}

/**
 * A form that changes its own height: the toggle adds or removes twelve lines, which lets one see
 * a sheet with dynamic height follow its content. Done is disabled while the name is empty, and a
 * single space already counts as a name. It only shows an alert and leaves the sheet open; Cancel
 * is what closes it.
 */
const SheetForm = ({ onCloseSheet }: { onCloseSheet: () => Promise<void> }) => {
  const [name, setName] = useState("");
  const [isLong, setLong] = useState(false);
  return (
    <>
      <SheetHeader
        title="New category"
        disabled={!name}
        onCancel={() => void onCloseSheet()}
        onDone={() => showAlert("Saved", name)}
      />
      <BottomSheet.InputLabel optional>Name</BottomSheet.InputLabel>
      <BottomSheet.Input placeholder="Electrical" autoFocus value={name} onChangeText={setName} />
      <Button text={isLong ? "Less" : "More"} btnStyle="borderless" onPress={() => setLong(!isLong)} />
      {isLong && <ThemedText size="Normal">{"A longer text.\n".repeat(12)}</ThemedText>}
    </>
  );
};

/**
 * The provider has to enclose `ActionSheetExample`, which calls `useActionSheet`. That is why the
 * example is a component of its own: a hook called directly in this function would run outside the
 * provider rendered here.
 */
export function SheetsGallery() {
  return (
    <ActionSheetProvider>
      <Example title="SheetHeader" padded>
        <SheetHeader title="Category" onCancel={() => {}} onDone={() => {}} />
        <SheetHeader title="Category" disabled />
        <SheetHeader title="Category" isLoading onCancel={() => {}} doneText="Save" />
      </Example>
      <Example title="OptionRow">
        <OptionRow option={{ name: "Selected" }} isSelected label={renderName} onPress={() => {}} />
        <OptionRow
          option={{ name: "With a count" }}
          image={<UserAvatar size={44} />}
          notificationsCount={3}
          label={renderName}
          onPress={() => {}}
        />
      </Example>
      <Example title="BottomSheet" padded>
        <SheetExample name="Fixed height">
          {() => <BottomSheet.Content>{<ThemedText>300 points high</ThemedText>}</BottomSheet.Content>}
        </SheetExample>
        <SheetExample name="As high as its form" enableDynamicHeight closeButton={null}>
          {({ onCloseSheet }) => <SheetForm onCloseSheet={onCloseSheet} />}
        </SheetExample>
        <SheetExample name="Higher than the window" enableDynamicHeight>
          {() => <ThemedText size="Normal">{"A line.\n".repeat(80)}</ThemedText>}
        </SheetExample>
        <SheetExample name="A sheet over a sheet" enableDynamicHeight>
          {() => (
            <SheetExample name="Second" enableDynamicHeight>
              {() => <ThemedText>The second</ThemedText>}
            </SheetExample>
          )}
        </SheetExample>
      </Example>
      <Example title="OptionsSheet" padded>
        <OptionsExample count={4} />
        <OptionsExample count={30} />
      </Example>
      <Example title="useActionSheet" padded>
        <ActionSheetExample />
      </Example>
    </ActionSheetProvider>
  );
}
