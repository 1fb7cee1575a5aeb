import { type RefObject, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { keepsKeyboard } from "#/platform/controls/keyboard";
import { useBackStep } from "#/platform/navigation/backSteps";
import { useIsInFront } from "#/platform/navigation/HostScreen";
import type { BarButton } from "#/platform/navigation/types";
import type { Editing, SelectedEntityIds } from "#/procedures/editor/editorProps";
import { FormTemplateFormTitleHeader } from "#/procedures/editor/FormTemplateFormTitleHeader";
import { makeField } from "#/procedures/editor/itemRules";
import { FormTemplateFormSection } from "#/procedures/editor/items/FormTemplateFormSection";
import { moveItem } from "#/procedures/editor/reorder/moveItem";
import { ReorderList } from "#/procedures/editor/reorder/ReorderList";
import { useEditorFocus } from "#/procedures/editor/useEditorFocus";
import { useEditorTopBar } from "#/procedures/editor/useEditorTopBar";
import { useItemActions } from "#/procedures/editor/useItemActions";
import { TextButton } from "#/procedures/fields/TextButton";
import { getProcedureFieldsCount } from "#/procedures/editor/fieldLimit";
import { makeTemplateFormItemId } from "#/procedures/shared/formItems";
import { baseUnit } from "#/theme/Dimensions";
import { makePlusIconText } from "#/ui/avatars/PlusCountBubble";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import type { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

interface Props extends Editing {
  componentId: string;
  form: FormTemplateForm;
  /** "edit": the host saves section by section. */
  mode: "create" | "edit";
  insideTemplate: boolean;
  selectedEntityIds?: SelectedEntityIds;
  /** Of the title. */
  inputRef?: RefObject<TextInput | null>;
  /** The host handles its press. */
  getSubmitButton: () => BarButton;
  onShowMoreOptions?: () => void;
}

/** The editor of all procedures. It holds the focus and the reorder mode; its host holds the procedure. */
export function FormTemplateFormBuilder(props: Props) {
  const { componentId, form, formSavingState, mode, insideTemplate, onShowMoreOptions } = props;
  const items = form.formItems ?? [];
  const { t } = useTranslation();
  const scrollView = useRef<ScrollView>(null);
  const [isReorderMode, setReorderMode] = useState(false);
  const focus = useEditorFocus(items, props.onItemSave);
  const actions = useItemActions(props, focus);
  const fieldsLength = getProcedureFieldsCount(items);

  // Closing the editor would take along a procedure that is only composed yet.
  useBackStep(useIsInFront() && isReorderMode, () => {
    setReorderMode(false);
    return true;
  });

  useEditorTopBar(componentId, {
    isReorderMode,
    hasFocus: focus.isOnSection,
    getSubmitButton: props.getSubmitButton,
    onSaveFocused: focus.save,
    onToggleReorder: () => focus.save() && setReorderMode(!isReorderMode),
  });

  function add(makeItem: (localId: string) => FormItem) {
    const localId = makeTemplateFormItemId(Date.now());
    focus.moveTo(localId);
    props.onItemAdd(makeItem(localId));
  }

  const titleHeader = (
    <FormTemplateFormTitleHeader
      title={form.title ?? ""}
      errorText={formSavingState.title?.error}
      editable={!isReorderMode}
      inputRef={props.inputRef}
      onChangeText={props.onTitleChange}
      onFocus={() => !isReorderMode && focus.moveTo("title")}
      onBlur={() => focus.leave("title")}
      onShowMoreOptions={onShowMoreOptions && (() => void (focus.save() && onShowMoreOptions()))}
    />
  );

  if (isReorderMode) {
    return (
      <>
        {titleHeader}
        <ReorderList
          rows={items.map(({ localId, label, type, id }) => ({
            key: localId,
            label,
            isHeading: type === IFormRowType.Header,
            isFixed: mode === "edit" && id === undefined,
          }))}
          onMove={(from, to) => props.onItemMove(moveItem(items, from, to), to)}
        />
      </>
    );
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView
        scrollViewRef={scrollView}
        backgroundColor="backgroundDefault"
        keyboardDismissMode="none"
      >
        {titleHeader}
        <View style={styles.description}>
          <DescriptionInput
            placeholder={t("placeholders.description")}
            value={form.description ?? ""}
            errorText={formSavingState.description?.error}
            onChangeText={props.onDescriptionChange}
            onFocus={() => focus.moveTo("description")}
            onBlur={() => focus.leave("description")}
          />
        </View>
        <View style={styles.items}>
          {items.map((item) => {
            const isFocused = item.localId === focus.id;
            const errorText = formSavingState[item.localId]?.error;
            return (
              <FormTemplateFormSection
                key={item.localId}
                componentId={componentId}
                item={item}
                isFocused={isFocused}
                offersSave={isFocused && (focus.dirty || !!errorText) && mode === "edit"}
                insideTemplate={insideTemplate}
                errorText={errorText}
                fieldsLength={isFocused ? fieldsLength : 0}
                scrollViewRef={scrollView}
                actions={actions}
              />
            );
          })}
          {/* A press must not end the typing first: the error of an empty name would change, and move these buttons. */}
          <View style={styles.additions} {...keepsKeyboard}>
            <TextButton
              text={makePlusIconText(t("procedures-form::actions.addHeading"))}
              onPress={() => add((localId) => ({ localId, type: IFormRowType.Header, label: "" }))}
            />
            <Button
              text={makePlusIconText(t("procedures-form::actions.addField"))}
              btnStyle="lightTheme"
              isFlex={false}
              onPress={() => add((localId) => makeField(t, items, localId))}
            />
          </View>
        </View>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 1.5 * baseUnit },
  items: { gap: 1.5 * baseUnit, padding: 1.5 * baseUnit, paddingBottom: 6 * baseUnit },
  additions: { gap: 1.5 * baseUnit },
});
