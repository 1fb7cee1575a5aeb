import { useRef, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import type { FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";
import { FormItemFillRow } from "#/procedures/shared/FormItemFillRow";
import { DeletedTemplateNotice } from "#/procedures/templates/details/DeletedTemplateNotice";
import type { FormTemplate } from "#/procedures/templates/operations/queries";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  template: FormTemplate;
  onStartWorkOrder?: () => void;
  /** The content has left the top, or is back there. */
  onScrolledChange: (isScrolled: boolean) => void;
}

export function FormTemplateDetailsView({
  componentId,
  template,
  onStartWorkOrder,
  onScrolledChange,
}: Props) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const scrollView = useRef<ScrollView>(null);
  const wasScrolled = useRef(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const isScrolled = nativeEvent.contentOffset.y > 5;
    if (isScrolled !== wasScrolled.current) onScrolledChange(isScrolled);
    wasScrolled.current = isScrolled;
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView
        scrollViewRef={scrollView}
        backgroundColor="backgroundShade"
        bounces={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        <View style={styles.header}>
          <ThemedText role="heading" color="textInverted" size="VeryBig" weight="SemiBold">
            {quoteString2(i18n, template.title)}
          </ThemedText>
          {!!template.description?.text && (
            <ThemedText color="textInverted" size="Medium">
              <CopyableTokenizedText {...template.description} />
            </ThemedText>
          )}
        </View>
        <DeletedTemplateNotice archivedAt={template.archivedAt} />
        <Spacer.Small />
        {template.rows.map((row) => (
          <PreviewRow
            key={row.id}
            componentId={componentId}
            formItem={row}
            parentScrollViewRef={scrollView}
          />
        ))}
        <Spacer />
      </FormScrollView>
      {onStartWorkOrder && (
        <BottomButtonBar
          rightButton={
            <Button text={t("workOrders::actions.useInNewWorkOrder", labels)} onPress={onStartWorkOrder} />
          }
        />
      )}
    </KeyboardAvoidingWrapper>
  );
}

/** A field to try out: what is entered goes nowhere. */
function PreviewRow(props: Pick<FillRowProps, "componentId" | "formItem" | "parentScrollViewRef">) {
  const [entered, setEntered] = useState<FillRowChange>({});
  const enter = (_rowId: number, change: FillRowChange) => setEntered((old) => ({ ...old, ...change }));
  return (
    <FormItemFillRow
      {...props}
      insideTemplate
      value={entered.value}
      notes={entered.notes}
      onChange={enter}
      onCommitChange={enter}
    />
  );
}

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  header: {
    gap: baseUnit,
    padding: 2 * baseUnit,
    paddingTop: baseUnit,
    borderBottomLeftRadius: 2 * baseUnit,
    borderBottomRightRadius: 2 * baseUnit,
    backgroundColor: Colors.accent,
  },
});
