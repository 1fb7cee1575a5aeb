import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IWorkOrderFiltersScope } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { TappableCheckBoxWithLabel } from "#/ui/controls/MarkWithLabel";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { Dimensions } from "#/theme/Dimensions";

export interface SaveFiltersForm {
  label: string;
  scope?: IWorkOrderFiltersScope;
}

interface Props {
  defaultForm: Required<SaveFiltersForm>;
  show: boolean;
  onClose: () => void;
  /** Receives a scope only where the person has touched it. */
  onSubmit: (form: SaveFiltersForm) => void;
}

const { User, Organization } = IWorkOrderFiltersScope;

/** Names the filters that are to be saved. */
export function SaveFiltersModal({ defaultForm, show, onClose, onSubmit }: Props) {
  const { t } = useTranslation();
  const { isAdmin } = useAuthUserRole();
  const [edits, setEdits] = useState<Partial<SaveFiltersForm>>({});
  const { label, scope } = { ...defaultForm, ...edits };
  const isShared = scope === Organization;

  const close = () => {
    setEdits({});
    onClose();
  };

  async function submit(onCloseSheet: () => Promise<void>) {
    if (label.trim() === "") {
      showErrorAlert(t("work-orders-list-filters::nameError"));
      return;
    }
    const form = { ...edits, label };
    await onCloseSheet();
    onSubmit(form);
  }

  return (
    <BottomSheet
      show={show}
      label={t("work-orders-list-filters::saveToMyFilters")}
      enableDynamicHeight
      closeButton={null}
      onClose={close}
    >
      {({ onCloseSheet }) => (
        <View style={styles.content}>
          <BottomSheet.Header
            title={t("work-orders-list-filters::saveToMyFilters")}
            onCancel={() => void onCloseSheet()}
            onDone={() => void submit(onCloseSheet)}
          />
          <BottomSheet.Input
            placeholder={t("work-orders-list-filters::filterName")}
            value={label}
            onChangeText={(text) => setEdits((before) => ({ ...before, label: text }))}
            enterKeyHint="done"
            onSubmitEditing={() => void submit(onCloseSheet)}
          />
          {isAdmin && (
            <TappableCheckBoxWithLabel
              label={t("work-orders-list-filters::makeFilterOrganizationWide")}
              isChecked={isShared}
              size={24}
              onPress={() => setEdits((before) => ({ ...before, scope: isShared ? User : Organization }))}
            />
          )}
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 2 * Dimensions.baseUnit, paddingBottom: 4 * Dimensions.baseUnit },
});
