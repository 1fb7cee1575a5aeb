import { useState } from "react";
import type { PickedVendor } from "#/data/pickedEntities";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { getCreateVendor } from "#/layouts/vendors";
import { useVendorSearch } from "#/people/vendors/list/useVendorSearch";
import { navigation } from "#/platform/navigation/navigation";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { EmptyUsersOnboarding } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { resolvePickedValues } from "#/ui/pickers/pickedValues";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const renderThumbnail = ({ name, color, thumbnail }: PickedVendor, size: number) => (
  <TeamThumbnail name={name} color={color} img={thumbnail?.resizableUrl} size={size} />
);

export function VendorMultiPickerScreen({
  componentId,
  pickedValues = [],
  canClearSelection,
  onPick,
}: PropsOf<"screens.vendor.multipicker">) {
  const { t, i18n, labels } = useTexts();
  const { request, isLoaded, hasVendors, vendors, title, query, canCreate, renderSearchBar, clearQuery } =
    useVendorSearch(componentId);
  const [picked, setPicked] = useState(pickedValues);

  useNavigationButtonPress(
    () => onPick(picked, navigation.pop(componentId)),
    componentId,
    "SubmitVendorPick",
  );

  function pickCreated(vendor: PickedVendor) {
    setPicked((values) => resolvePickedValues(values, vendor));
    clearQuery();
  }
  const onCreate = canCreate
    ? () => void navigation.push(componentId, getCreateVendor({ defaultName: query, onDone: pickCreated }))
    : undefined;
  const createText = t("actions.createEntity", {
    entity: labels.vendor,
    context: getGenderContextForEntityLabel(i18n, "vendor"),
  });

  const renderPicker = () => (
    <MultiListPicker<PickedVendor>
      sections={vendors.length > 0 ? [{ title, data: vendors, renderThumbnail }] : []}
      getRowInfo={({ name }) => ({ text: name })}
      pickedValues={picked}
      canClearSelection={canClearSelection}
      footer={onCreate && <CreateRow icon text={createText} onPress={onCreate} />}
      emptyState={
        <EmptySearch
          query={query.trim()}
          entitiesName={labels.vendors}
          createText={createText}
          onCreate={onCreate}
        />
      }
      onPick={(values) => {
        clearQuery();
        setPicked(values);
      }}
    />
  );

  const renderIntroduction = () => (
    <EmptyListIntro
      icon={EmptyUsersOnboarding}
      title={t("vendors-list::noVendorsYet", labels)}
      subtext={onCreate && t("vendors-list::startAddingVendors", labels)}
      callToAction={onCreate && t("vendors-list::createVendor", labels)}
      onAction={onCreate}
    />
  );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        isLoaded && (
          <>
            {renderSearchBar(hasVendors)}
            {hasVendors ? renderPicker() : renderIntroduction()}
          </>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
