/*
 * Shows the pickers for one or several entries in frames of fixed height. `Multi` and `Single`
 * hold the current choice and pass it back to their picker, and each example varies them through
 * props that are spread last. The custom field and radio examples have a fixed choice and ignore
 * what is picked.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Example } from "#/ui/gallery/Example";
import { picture } from "#/ui/gallery/picture";
import { AssetPlaceholder } from "#/ui/illustrations/placeholders";
import { CustomFieldOptionSelectScreen } from "#/ui/pickers/CustomFieldOptionSelectScreen";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { RadioOptionsPicker } from "#/ui/pickers/RadioOptionsPicker";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";

/**
 * Ids are unique only within a `__typename`: the samples contain both a team 1 and a user 1. Code
 * that compares entities has to look at both fields.
 */
interface Entity {
  __typename: string;
  id: number;
  name: string;
}

const team = (id: number, name: string): Entity => ({ __typename: "Team", id, name });
const user = (id: number, name: string): Entity => ({ __typename: "User", id, name });

const teams = [team(1, "Electricians"), team(2, "Second shift of the heat treatment and hardening line")];
const users = [user(1, "Ana Ortiz"), user(2, "Tomasz Wiśniewski"), user(3, "Wim de Vries")];

/**
 * Used for the teams only. The section of people has no `renderThumbnail` and relies on the `img`
 * from `getRowInfo`, which in turn is null for teams.
 */
const renderTeam = ({ name }: Entity, size: number) => (
  <TeamThumbnail name={name} color={Colors.purple} size={size} />
);

/**
 * The pickers are stacked on one page, so each gets a definite height here. The height comes last
 * in the style array and therefore wins over the shared style.
 */
const Frame = ({ height = 480, children }: { height?: number; children: ReactNode }) => (
  <View style={[styles.frame, { height }]}>{children}</View>
);

/**
 * Since `props` is spread after the defaults, an example can replace any of them. The empty
 * example does so with `sections` and `pickedValues`, which cuts the picker off from the local
 * state: picks would still be stored but not shown.
 */
function Multi(props: Partial<ComponentProps<typeof MultiListPicker<Entity>>>) {
  // Starts with the second team and the first user. With `singleOnly` the user is left out, so
  // that the choice begins with exactly one entry. Later changes of the prop don't alter the
  // choice, as this is only the initial state.
  const [picked, setPicked] = useState<Entity[]>([
    ...teams.slice(1),
    ...(props.singleOnly ? [] : users.slice(0, 1)),
  ]);
  return (
    <Frame>
      <MultiListPicker
        sections={[
          { title: "Teams", data: teams, renderThumbnail: renderTeam },
          { title: "People", data: users },
        ]}
        getRowInfo={({ __typename, name }) => ({
          text: name,
          subText: __typename === "User" ? "Technician" : undefined,
          img: __typename === "User" ? picture("CAE1F8", "1887FC") : null,
        })}
        pickedValues={picked}
        onPick={setPicked}
        footer={<MultiListPicker.CreateRow icon text="Create a team" onPress={() => {}} />}
        {...props}
      />
    </Frame>
  );
}

/**
 * Only the first item has a second line, and the second has a long name, to show uneven rows. The
 * radio example reuses the texts but takes the array index as id, so its ids are 0 to 2 instead of
 * 1 to 3.
 */
const items = [
  { id: 1, text: "Boiler feed pump", subText: "Building 3" },
  { id: 2, text: "Cooling tower with a rather long name that goes on and on" },
  { id: 3, text: "Conveyor" },
];

/**
 * The state holds an id and not an index: 2 selects the cooling tower, which is at index 1.
 */
function Single(props: Partial<ComponentProps<typeof SingleListPicker>>) {
  const [selected, setSelected] = useState(2);
  return (
    <Frame height={320}>
      <SingleListPicker list={items} selectedId={selected} onPick={setSelected} {...props} />
    </Frame>
  );
}

export const PickersGallery = () => (
  <>
    <Example title="MultiListPicker">
      <Multi canClearSelection />
    </Example>
    <Example title="MultiListPicker singleOnly, radio">
      <Multi singleOnly selectStyle="radio" />
    </Example>
    <Example title="MultiListPicker, empty">
      <Multi
        sections={[]}
        pickedValues={[]}
        emptyState={
          <EmptySearch query="Pump" entitiesName="teams" createText="Create “Pump”" onCreate={() => {}} />
        }
      />
    </Example>
    <Example title="SingleListPicker">
      <Single listTitle="Assets" />
    </Example>
    <Example title="SingleListPicker with pictures">
      <Single thumbnailPlaceholder={AssetPlaceholder} canBeNotSelected={false} />
    </Example>
    <Example title="CustomFieldOptionSelectScreen">
      <Frame height={180}>
        <CustomFieldOptionSelectScreen
          componentId=""
          label="Voltage"
          options={["230 V", "400 V", "690 V"]}
          selectedOption="400 V"
          onChange={() => {}}
        />
      </Frame>
    </Example>
    <Example title="RadioOptionsPicker">
      <Frame height={360}>
        <RadioOptionsPicker
          componentId=""
          options={items.map(({ text }, id) => ({ id, value: text }))}
          pickedIndex={0}
          onPick={() => {}}
        />
      </Frame>
    </Example>
  </>
);

const styles = StyleSheet.create({ frame: { backgroundColor: Colors.backgroundDefault } });
