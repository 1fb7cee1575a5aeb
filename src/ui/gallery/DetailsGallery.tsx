import { configureStore } from "@reduxjs/toolkit";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { toast } from "#/data/store/toast";
import { Colors } from "#/theme/Colors";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { DetailsAssetsScreen } from "#/ui/details/DetailsAssetsScreen";
import { DetailsAssigneesScreen } from "#/ui/details/DetailsAssigneesScreen";
import { DetailsHeaderTitle } from "#/ui/details/DetailsHeaderTitle";
import { DetailsVendorsScreen } from "#/ui/details/DetailsVendorsScreen";
import { DetailsWorkOrdersTabs } from "#/ui/details/DetailsWorkOrdersTabs";
import { ExpandableTextBlock } from "#/ui/details/ExpandableTextBlock";
import { FileAttachmentList } from "#/ui/details/FileAttachmentList";
import { NoticeBox } from "#/ui/details/NoticeBox";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { Example } from "#/ui/gallery/Example";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

const store = configureStore({ reducer: { toast } });

const paint = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="${color}" d="M0 0h4v3H0z"/></svg>`)}`;

const picture = (id: number, color: string) => ({
  __typename: "ImageAttachment" as const,
  id,
  fileName: `Pump ${id}.jpg`,
  originalUrl: paint(color),
  resizableUrl: paint(color),
  width: 400,
  height: 300,
});

const file = (id: number, fileName: string) => ({
  __typename: "FileAttachment" as const,
  id,
  fileName,
  mimeType: "application/pdf",
  originalUrl: "https://example.com/manual.pdf",
});

const files = [
  file(1, "Manual.pdf"),
  file(2, "A very long name of a file that nobody would read to its end.xlsx"),
];

const workOrderAccess = (title?: string) => ({
  __typename: "WorkOrderAccess" as const,
  id: 128,
  seqId: 128,
  canAccessOrganization: true,
  workOrder: title
    ? {
        __typename: "WorkOrder" as const,
        id: 128,
        seqId: 128,
        title,
        status: IWorkOrderStatus.InProgress,
        thumbnail: null,
      }
    : null,
});

const text = (value: string) => ({ __typename: "TextToken" as const, value });

const tokenizedText: ITokenizedTextFragment = {
  text: "All kinds",
  tokens: [
    text("See "),
    {
      __typename: "UrlToken",
      value: "https://example.com/pumps",
      url: "https://example.com/pumps",
      pretty: "example.com/pumps",
    },
    text(" or ask "),
    { __typename: "EmailToken", value: "ana@example.com", email: "ana@example.com" },
    text(". Set "),
    { __typename: "CodeBlockToken", value: "P-04 = 3.2", inline: true },
    text(" first. "),
    {
      __typename: "WorkOrderLinkToken",
      value: "",
      workOrderAccess: workOrderAccess("Grease the bearings on the drive side and check for play"),
    },
    text(" and "),
    { __typename: "WorkOrderLinkToken", value: "", workOrderAccess: workOrderAccess() },
    text(". "),
    { __typename: "RollToken", value: "", roll: 4, max: 6 },
    text("\n"),
    { __typename: "CodeBlockToken", value: "if (pressure > 3) {\n  stop();\n}", inline: false },
    text("\n"),
    { __typename: "AttachmentToken", value: "", attachment: file(3, "Certificate.pdf") },
    text("\n"),
    { __typename: "AttachmentToken", value: "", attachment: picture(4, "#855ef4") },
  ],
};

const LONG = "The bearing on the drive side runs hot after two hours and has to be greased by hand. ".repeat(
  5,
);

function Tabs() {
  const [current, setCurrent] = useState(0);
  return (
    <>
      <DetailsWorkOrdersTabs currentTabIndex={current} onTabChange={setCurrent} />
      <TabSwitcher
        tabs={[{ title: "To do", badge: 0 }, { title: "Done", badge: 3 }, { title: "Comments" }]}
        currentTabIndex={current}
        onTabChange={setCurrent}
      />
    </>
  );
}

const teams = [
  { id: 1, name: "Mechanics", color: Colors.coral, img: null, canSeeDetails: true },
  { id: 2, name: "electricians", color: Colors.purple, img: null, canSeeDetails: false },
];
const users = [{ id: 1, firstName: "Ana", lastName: "Ortiz", img: null }];

export const DetailsGallery = () => (
  <Provider store={store}>
    <ActionSheetProvider>
      <Example title="DetailsHeaderTitle">
        <DetailsHeaderTitle entity={{ name: "Boiler feed pump with a name that needs two lines" }} />
      </Example>
      <Example title="DetailsWorkOrdersTabs, TabSwitcher">
        <Tabs />
      </Example>
      <Example title="NoticeBox">
        <NoticeBox title="This asset was deleted">On 3 May 2024 by Ana Ortiz</NoticeBox>
        <NoticeBox title="Only a heading" />
      </Example>
      <Example title="ExpandableTextBlock">
        <ExpandableTextBlock label="Description" isExpandable>
          {LONG}
        </ExpandableTextBlock>
        <ExpandableTextBlock>Short</ExpandableTextBlock>
      </Example>
      <Example title="CopyableTokenizedText" padded>
        <CopyableTokenizedText {...tokenizedText} />
        <CopyableTokenizedText text="👍🏽" tokens={[text("👍🏽")]} />
      </Example>
      <Example title="AttachmentsStrip">
        <AttachmentsStrip
          imageAttachments={[picture(1, "#3fcbbb"), picture(2, "#ffaa2b")]}
          fileAttachments={files}
          thumbnailSize={{ width: 160, height: 120 }}
        />
      </Example>
      <Example title="FileAttachmentList">
        <FileAttachmentList attachments={files} />
      </Example>
      <Example title="DetailsAssigneesScreen">
        <View style={styles.screen}>
          <DetailsAssigneesScreen componentId="" teams={teams} users={users} />
        </View>
      </Example>
      <Example title="DetailsAssetsScreen">
        <View style={styles.screen}>
          <DetailsAssetsScreen
            componentId=""
            assets={[
              { id: 1, name: "Pump 10" },
              { id: 2, name: "Pump 9" },
            ]}
          />
        </View>
      </Example>
      <Example title="DetailsVendorsScreen">
        <View style={styles.screen}>
          <DetailsVendorsScreen
            componentId=""
            vendors={[{ id: 1, name: "Hydraulics Ltd", color: Colors.aqua }]}
          />
        </View>
      </Example>
    </ActionSheetProvider>
  </Provider>
);

const styles = StyleSheet.create({ screen: { height: 320 } });
