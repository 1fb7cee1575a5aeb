import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { CalendarIcon, CodeScanIcon } from "#/theme/icons/barIcons";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button, type ButtonStyle } from "#/ui/controls/Button";
import { CheckBox, CheckMark } from "#/ui/controls/CheckBox";
import { TappableCheckBoxWithLabel, TappableRadioWithLabel } from "#/ui/controls/MarkWithLabel";
import { Radio } from "#/ui/controls/Radio";
import { Loader } from "#/ui/feedback/Loader";
import { Example } from "#/ui/gallery/Example";
import { picture } from "#/ui/gallery/picture";
import { CheckmarkIcon } from "#/ui/icons/states";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Chevron } from "#/ui/rows/Chevron";
import { ListRow } from "#/ui/rows/ListRow";
import { Rows } from "#/ui/rows/Rows";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { SwitchRow } from "#/ui/rows/SwitchRow";
import { CountBadge } from "#/ui/text/CountBadge";
import { ThemedText } from "#/ui/text/ThemedText";

const nothing = () => {};

const textSizes = [
  "VeryHuge",
  "Huge",
  "VeryBig",
  "Bigger",
  "Large",
  "Normal",
  "Medium",
  "Small",
  "VerySmall",
  "Tiny",
] as const;

const buttonStyles: ButtonStyle[] = [
  "theme",
  "lightTheme",
  "darkTheme",
  "lightOnDarkTheme",
  "danger",
  "success",
  "warning",
  "lightWarning",
  "lightSuccess",
  "borderless",
];

export function BasicsGallery() {
  return (
    <>
      <Example title="ThemedText" padded>
        {textSizes.map((size) => (
          <ThemedText key={size} size={size} color="textDefault">
            {size}: Replace the belt of pump 9
          </ThemedText>
        ))}
      </Example>
      <Example title="Button" padded>
        {buttonStyles.map((btnStyle) => (
          <View key={btnStyle} style={styles.buttons}>
            <ThemedText size="Tiny" color="textSupporting">
              {btnStyle}
            </ThemedText>
            <View style={[styles.line, btnStyle === "lightOnDarkTheme" && styles.dark]}>
              <Button text="Save" btnStyle={btnStyle} onPress={nothing} isSlim icon={CheckmarkIcon} />
              <Button text="Save" btnStyle={btnStyle} onPress={nothing} isSlim loading />
              <Button
                text="Save"
                btnStyle={btnStyle}
                onPress={nothing}
                isSlim
                disabled
                icon={CheckmarkIcon}
              />
            </View>
          </View>
        ))}
      </Example>
      <Example title="Button: shapes" padded>
        <Button text="Complete" onPress={nothing} isFlex={false} />
        <Button text="Round" onPress={nothing} isFlex={false} isRound shadow rightIcon={CheckmarkIcon} />
        <Button text="New styling" onPress={nothing} isFlex={false} isNewStyling btnStyle="lightTheme" />
        <Button
          text="A label that is too long for the width of a phone"
          onPress={nothing}
          isFlex={false}
          icon={CheckmarkIcon}
        />
      </Example>
      <Example title="BottomButtonBar">
        <BottomButtonBar
          leftButton={<Button text="Decline" btnStyle="lightTheme" onPress={nothing} />}
          rightButton={<Button text="Approve" onPress={nothing} />}
        />
      </Example>
      <Example title="Chevron, CountBadge, Loader" padded>
        <View style={styles.line}>
          <Chevron direction="left" />
          <Chevron direction="up" />
          <Chevron direction="down" />
          <Chevron fill={Colors.accent} />
          <CountBadge count={3} />
          <CountBadge count={120} max={99} />
          <CountBadge count={12} danger />
          <CountBadge count={7} v2 />
          <Loader />
        </View>
      </Example>
      <Example title="SectionHeader">
        <SectionHeader title="Open" />
        <SectionHeader title="Unread" badge={4} collapsibleState="OPEN" onCollapse={nothing} />
        <SectionHeader
          title="Assets"
          collapsibleState="CLOSED"
          onCollapse={nothing}
          action={{ type: "INLINE", text: "Add", onPress: nothing }}
        />
        <SectionHeader title="Locations" action={{ type: "NAVIGATE", text: "All", onPress: nothing }} />
      </Example>
      <Example title="Section">
        <Section title="Procedures" titleAction={<SectionTitleSeeAll onPress={nothing} />}>
          <Rows>
            <Section.Row text="Weekly check" subText="12 steps" icon={CalendarIcon} onPress={nothing} />
            <Section.Row text="Delete" danger icon={CodeScanIcon} onPress={nothing} />
          </Rows>
        </Section>
        <Section.Separator />
        <Section title="Product features" showTitleV2 transparentBackground showContentSpacing>
          <ThemedText color="textDefault">Content that stands free</ThemedText>
        </Section>
        <Section.Separator type="double" />
        <Section title="In a box" showContentSpacing showWrappedRow>
          <Section.Row
            text="Meters"
            SvgIcon={CodeScanIcon}
            color={Colors.aqua}
            backgroundColor={Colors.lightAqua}
            onPress={nothing}
          />
        </Section>
      </Example>
      <Example title="ActionSectionRow">
        <ActionSectionRow
          text="Warning"
          subText="Needs a look"
          warning
          icon={CalendarIcon}
          onPress={nothing}
        />
        <ActionSectionRow text="Without chevron" chevron={null} onPress={nothing} />
        <ActionSectionRow text="Card" icon={CalendarIcon} showSpacing onPress={nothing} />
      </Example>
      <Example title="SwitchRow">
        <SwitchRow
          label="Offline mode"
          text="Keep work orders on this phone"
          value
          onValueChange={nothing}
          icon={CalendarIcon}
        />
        <SwitchRow label="Off" value={false} onValueChange={nothing} />
        <SwitchRow label="Loading" text="Asking the service" value loading onValueChange={nothing} />
      </Example>
      <Example title="ListRow">
        <ListRow
          body={<ThemedText style={ListRow.simpleTextStyle}>Boiler room</ThemedText>}
          leftIcon={<UserAvatar />}
          onPress={nothing}
        />
        <ListRow
          body={<ThemedText style={ListRow.simpleTextStyle}>Chosen</ThemedText>}
          rightIcon={<CheckMark isChecked size={24} />}
          onPress={nothing}
        />
      </Example>
      <Example title="CheckBox, CheckMark, Radio" padded>
        <View style={styles.line}>
          {[false, true].map((isChecked) => (
            <View key={String(isChecked)} style={styles.line}>
              <CheckBox isChecked={isChecked} size={24} />
              <CheckBox isChecked={isChecked} size={20} />
              <CheckMark isChecked={isChecked} size={24} />
              <Radio isChecked={isChecked} size={24} />
              <Radio isChecked={isChecked} size={20} />
            </View>
          ))}
        </View>
        <TappableCheckBoxWithLabel label="Select all" isChecked size={24} onPress={nothing} />
        <TappableRadioWithLabel label="Every week" isChecked={false} size={24} onPress={nothing} />
      </Example>
      <Example title="UserAvatar" padded>
        <View style={styles.line}>
          <UserAvatar />
          <UserAvatar size={56} />
          <UserAvatar size={56} transparentBackground />
          <UserAvatar size={56} src={picture()} />
          <UserAvatar size={33} src={picture()} styles={{ borderWidth: 2 }} />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 4 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  dark: { backgroundColor: Colors.accent, padding: 8 },
});
