import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import type { IGplImportMultiOrgQuery } from "#/procedures/libraryImport/GplImportMultiOrgQuery.generated";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { Button } from "#/ui/controls/Button";
import { CheckBox } from "#/ui/controls/CheckBox";
import { Touchable } from "#/ui/controls/Touchable";
import { OrganizationIcon } from "#/ui/icons/settings";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { ThemedText } from "#/ui/text/ThemedText";

type Organization = NonNullable<NonNullable<IGplImportMultiOrgQuery["me"]>["organizations"]>[number];

interface Props {
  organizations: readonly Organization[];
  show: boolean;
  isSubmitting: boolean;
  onSubmit: (organizationId: number) => void;
  onClose: () => void;
}

const allowsImport = ({ permissions }: Organization) => !!permissions?.procedureTemplates?.create;

export function ProcedureLibraryImportOrganizationSheet({
  organizations,
  isSubmitting,
  onSubmit,
  ...sheet
}: Props) {
  const { procedure, procedureLibrary } = useEntityLabels();
  const [only, ...others] = organizations;
  const isOnlyOne = others.length === 0;
  const [chosenId, setChosenId] = useState(isOnlyOne ? only?.id : undefined);

  function getExplanation(): string {
    if (isOnlyOne) return `It comes from a link, and will be added to the ${procedureLibrary} of:`;
    return organizations.some(allowsImport)
      ? `Please select which organization should have this ${procedure} added to their ${procedureLibrary}.`
      : `It looks like you don’t have permission to add a ${procedure} to any of your Organizations. Only Administrators and Full Users can perform this action.`;
  }

  const header = (
    <View style={styles.block}>
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold">
        {isOnlyOne
          ? `Do you want to add this ${procedure}?`
          : "It looks like you’re a member of multiple Organizations!"}
      </ThemedText>
      <ThemedText color="textDefault" size="Medium">
        {getExplanation()}
      </ThemedText>
    </View>
  );

  return (
    <ScrollingSheet {...sheet} followsEnd renderHeader={() => header}>
      {({ onCloseSheet }) => (
        <>
          {organizations.map((organization) => {
            const { id, name, img } = organization;
            const isAllowed = allowsImport(organization);
            return (
              <Touchable
                key={id}
                role="radio"
                aria-checked={id === chosenId}
                disabled={!isAllowed}
                style={[styles.row, !isAllowed && fieldStyles.faded]}
                onPress={() => setChosenId(id)}
              >
                <Thumbnail thumbnail={img} placeholder={OrganizationIcon} size={40} />
                <ThemedText color="textDefault" size="Normal" numberOfLines={1} style={fieldStyles.lineText}>
                  {name}
                </ThemedText>
                <CheckBox isChecked={id === chosenId} size={24} />
              </Touchable>
            );
          })}
          <View style={styles.block}>
            <Button
              text="Confirm"
              isFlex={false}
              disabled={chosenId === undefined || isSubmitting}
              onPress={() => {
                if (chosenId !== undefined) onSubmit(chosenId);
                void onCloseSheet();
              }}
            />
          </View>
        </>
      )}
    </ScrollingSheet>
  );
}

const styles = StyleSheet.create({
  block: { gap: baseUnit, padding: 2 * baseUnit },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 1.5 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
  },
});
