import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Button } from "#/ui/controls/Button";
import { LogoDark } from "#/ui/illustrations/LogoDark";
import { ProcedurePlaceholder } from "#/ui/illustrations/placeholders";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

export interface ImportedProcedure {
  id: number;
  title: string;
  /** 0 where the service doesn't say. */
  organizationId: number;
  alreadyExists: boolean;
}

interface Props {
  /** Absent where the person may not import. */
  procedureData?: ImportedProcedure;
  onNavigateToProcedure: (procedure: ImportedProcedure) => void;
  onNavigateHome: () => void;
}

const Sentence = (props: ThemedTextProps) => (
  <ThemedText color="textDefault" size="Normal" textAlign="center" {...props} />
);

export function ProcedureLibraryImportResultView({
  procedureData,
  onNavigateToProcedure,
  onNavigateHome,
}: Props) {
  const { procedure, procedureLibrary } = useEntityLabels();
  return (
    <FormScrollView backgroundColor="backgroundDefault" contentContainerStyle={styles.content}>
      <View style={styles.logo}>
        <LogoDark />
        <Sentence color="textEmphasis2" size="Big" maxFontSizeMultiplier={1.3}>
          {"Work orders and procedures.\nAll in one place."}
        </Sentence>
      </View>
      {procedureData ? (
        <>
          <Sentence>
            {procedureData.alreadyExists
              ? `This ${procedure} already exists in your ${procedureLibrary}!`
              : `Awesome!\n You've successfully added a new ${procedure} to your ${procedureLibrary}!`}
          </Sentence>
          <View style={[fieldStyles.line, styles.card]}>
            <Thumbnail placeholder={ProcedurePlaceholder} size={56} />
            <ThemedText
              color="textDefault"
              size="Normal"
              weight="Medium"
              numberOfLines={3}
              style={fieldStyles.lineText}
            >
              {procedureData.title}
            </ThemedText>
          </View>
          <Button
            text={`Take me to the ${procedure}`}
            isFlex={false}
            onPress={() => onNavigateToProcedure(procedureData)}
          />
        </>
      ) : (
        <>
          <Sentence>{`It looks like you don’t have permission to add this ${procedure} to your ${procedureLibrary}.`}</Sentence>
          <Sentence color="textSupporting">
            Typically only Administrators and Full Users can perform this action.
          </Sentence>
          <Button text="I Understand" isFlex={false} onPress={onNavigateHome} />
        </>
      )}
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "center",
    alignSelf: "center",
    width: "100%",
    maxWidth: 480,
    gap: 3 * baseUnit,
    padding: 3 * baseUnit,
  },
  logo: { alignItems: "center", gap: 2 * baseUnit, marginBottom: 2 * baseUnit },
  card: { paddingVertical: 1.5 * baseUnit },
});
