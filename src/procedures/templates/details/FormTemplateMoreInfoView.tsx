/*
 * Shows who created a template and when it was last changed, below a card with its title and
 * number of steps. Everything is read from the template passed in; nothing is loaded or changed.
 * The deletion notice comes first, as it does on the details screen.
 */
import { StyleSheet, View } from "react-native";
import { formatForDetails } from "#/i18n/dates";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { ScreenProps } from "#/layouts/screens";
import { ProcedureCard } from "#/procedures/shared/ProcedureCard";
import { DeletedTemplateNotice } from "#/procedures/templates/details/DeletedTemplateNotice";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Rows } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

export function FormTemplateMoreInfoView({ formTemplate }: ScreenProps["screens.formtemplate.moreinfo"]) {
  // Creator and update time may be absent; each then shows the text for unknown instead of an
  // empty row.
  const { title, rows, creator, updatedAt, archivedAt } = formTemplate;
  const { t, i18n } = useTranslation();
  // The date follows the user's own localization settings, which are separate from the
  // translations used for the labels.
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  // Each row of the template counts as a step on the card, whatever its type. The label for the
  // creator gets a gender context, as some languages inflect it to agree with the word for
  // procedure.
  return (
    <FormScrollView>
      <DeletedTemplateNotice archivedAt={archivedAt} />
      <View style={styles.card}>
        <ProcedureCard title={title} stepsCount={rows.length} />
      </View>
      <Rows>
        <SectionRow
          contentAccent
          label={t("createdBy", { context: getGenderContextForEntityLabel(i18n, "procedure") })}
          content={creator ? getFullName(creator) : t("unknown")}
        />
        <SectionRow
          contentAccent
          label={t("lastUpdate")}
          content={updatedAt ? formatForDetails(updatedAt, dateFormatLocale) : t("unknown")}
        />
      </Rows>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({ card: { padding: 2 * baseUnit } });
