import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { EmptyChildrenDetails } from "#/ui/details/EmptyChildrenDetails";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { LogoLoadingView } from "#/ui/feedback/LogoLoadingView";
import { ProgressBar } from "#/ui/feedback/ProgressBar";
import { Example } from "#/ui/gallery/Example";
import { MetersIcon, PartsInventoryIcon, ProcedureLibraryIcon, RequestIcon } from "#/ui/icons/entities";
import { useEmailActions, usePhoneActions } from "#/ui/links/contactActions";
import { ActionSectionBlock } from "#/ui/rows/ActionSectionBlock";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Rows } from "#/ui/rows/Rows";
import { Section } from "#/ui/rows/Section";
import { SectionRow } from "#/ui/rows/SectionRow";
import { TotalCostActionSectionRow } from "#/ui/rows/TotalCostActionSectionRow";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";
import { NoteBox } from "#/ui/text/NoteBox";
import { ThemedText } from "#/ui/text/ThemedText";

const nothing = () => {};

export const ControlsGallery = () => (
  <ActionSheetProvider>
    <Example title="Banner">
      <BannerContainer.Banner
        banner={BannerContainer.makeError("The name is taken. Choose another one, please.")}
      />
      <BannerContainer.Banner banner={BannerContainer.makeWarning("You are offline")} />
      <BannerContainer.Banner banner={BannerContainer.makeInfo("Sending 3 work orders…")} />
      <BannerContainer.Banner banner={{ message: "Saved", type: "SUCCESS" }} />
    </Example>
    <SearchBars />
    <Segments />
    <Example title="SectionRow and its kin">
      <Section>
        <Rows>
          <SectionRow label="Location" content="Boiler room" contentAccent onPress={nothing} />
          <SectionRow label="Vendor" content="Choose" onPress={nothing} />
          <SectionRow
            label="Serial number of the manufacturer"
            content="PX-220-77810-AAB-2021-EU"
            contentAccent
            subText="From the plate"
          />
          <ResettableSectionRow
            label="Start date"
            content="12 May"
            hasValue
            onReset={nothing}
            onPress={nothing}
          />
          <ResettableSectionRow
            label="Due date"
            content="Choose"
            hasValue={false}
            onReset={nothing}
            onPress={nothing}
          />
          <EntityPickSectionRow
            label="Meters"
            entities={["Hours", "Pressure"]}
            entityCount={5}
            onPress={nothing}
          />
          <EntityPickSectionRow label="Parts" entities={[]} emptyText="Add" onPress={nothing} />
        </Rows>
      </Section>
      <Section.Separator />
      <Section>
        <TotalCostActionSectionRow
          rowLabel="Other costs"
          rowContent="Add"
          totalCost={1250}
          onPress={nothing}
        />
      </Section>
      <Section.Separator />
      <EmptyChildrenDetails type="asset" onCreate={nothing} />
    </Example>
    <View style={styles.tiles}>
      <ActionSectionBlock
        text="Procedures"
        SvgIcon={ProcedureLibraryIcon}
        color={Colors.purple}
        onPress={nothing}
      />
      <ActionSectionBlock
        text="Requests"
        SvgIcon={RequestIcon}
        color={Colors.parrotGreen}
        backgroundColor={Colors.lightParrotGreen}
        onPress={nothing}
      />
      <ActionSectionBlock
        text="Parts and inventory of all halls"
        SvgIcon={PartsInventoryIcon}
        color={Colors.newOrange}
        backgroundColor={Colors.lightNewOrange}
        onPress={nothing}
      />
      <ActionSectionBlock
        text="Meters"
        subText="3 overdue"
        danger
        SvgIcon={MetersIcon}
        color={Colors.aqua}
        backgroundColor={Colors.lightAqua}
        onPress={nothing}
      />
    </View>
    <Example title="ProgressBar, NoteBox" padded>
      <ProgressBar progress={0.333} color="success" />
      <ProgressBar progress={0} />
    </Example>
    <Example title="NoteBox">
      <NoteBox title="Approved" theme="success">
        Goes to the night shift
      </NoteBox>
      <NoteBox title="Declined" theme="error">
        The lift was replaced last week
      </NoteBox>
      <NoteBox>Only a body</NoteBox>
    </Example>
    <Contacts />
    <View style={styles.screen}>
      <LogoLoadingView text="Fetching people" />
    </View>
  </ActionSheetProvider>
);

function Segments() {
  const [selected, setSelected] = useState(0);
  return (
    <Example title="SegmentedControl" padded>
      <SegmentedControl
        values={["To do", "Done"]}
        selectedIndex={selected}
        onTabPress={setSelected}
        badges={[3, 0]}
      />
      <SegmentedControl
        theme="gray"
        values={["Day", "Week", "Month"]}
        selectedIndex={selected}
        onTabPress={setSelected}
        badges={[null, 2]}
      />
    </Example>
  );
}

function Contacts() {
  const { onShowEmailOptions } = useEmailActions();
  const { onShowPhoneOptions } = usePhoneActions();
  return (
    <Example title="Contact actions, LongPressActions">
      <SectionRow
        label="Email"
        content="ada@example.com"
        onPress={() => onShowEmailOptions("ada@example.com")}
      />
      <SectionRow
        label="Phone"
        content="+1 202 555 0125"
        onPress={() => onShowPhoneOptions("+12025550125")}
      />
      <LongPressActions
        getTextToCopy={() => "Copied"}
        getExtraActions={() => [{ label: "Delete", isDestructive: true, onPress: nothing }]}
      >
        {({ onLongPress }) => (
          <ThemedText onLongPress={onLongPress} style={styles.text}>
            Press this text long
          </ThemedText>
        )}
      </LongPressActions>
    </Example>
  );
}

function SearchBars() {
  const white = useSearchBarProvider({ componentId: "gallery" });
  const gray = useSearchBarProvider({
    componentId: "gallery",
    forceGrayBackground: true,
  });
  return (
    <Example title="Search bars">
      {white.renderSearchBar()}
      {gray.renderSearchBar()}
    </Example>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 16, padding: 16, marginBottom: 24 },
  text: { padding: 16 },
  screen: { height: 240 },
});
