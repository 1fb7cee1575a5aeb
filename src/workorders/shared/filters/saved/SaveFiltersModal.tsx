import { StyleSheet, View } from "react-native";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IWorkOrderFiltersScope } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { TappableCheckBoxWithLabel } from "#/ui/controls/MarkWithLabel";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { baseUnit } from "#/theme/Dimensions";

export interface SaveFiltersForm {
  label: string;
  /** Absent until the person has touched it. */
  scope?: IWorkOrderFiltersScope;
}

interface Props {
  form: SaveFiltersForm;
  onChange: (form: SaveFiltersForm) => void;
  show: boolean;
  onClose: () => void;
  /** Called once the sheet has closed. */
  onSubmit: (form: SaveFiltersForm) => void;
}

const { User, Organization } = IWorkOrderFiltersScope;

/** Names the filters that are to be saved. */
export function SaveFiltersModal({ form, onChange, show, onClose, onSubmit }: Props) {
  const { t } = useTranslation();
  const { isAdmin } = useAuthUserRole();
  const isShared = form.scope === Organization;

  async function submit(onCloseSheet: () => Promise<void>) {
    if (form.label.trim() === "") {
      showErrorAlert(t("work-orders-list-filters::nameError"));
      return;
    }
    await onCloseSheet();
    onSubmit(form);
  }

  return (
    <BottomSheet
      show={show}
      label={t("work-orders-list-filters::saveToMyFilters")}
      enableDynamicHeight
      closeButton={null}
      onClose={onClose}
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
            value={form.label}
            onChangeText={(text) => onChange({ ...form, label: text })}
            enterKeyHint="done"
            onSubmitEditing={() => void submit(onCloseSheet)}
          />
          {isAdmin && (
            <TappableCheckBoxWithLabel
              label={t("work-orders-list-filters::makeFilterOrganizationWide")}
              isChecked={isShared}
              size={24}
              onPress={() => onChange({ ...form, scope: isShared ? User : Organization })}
            />
          )}
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 2 * baseUnit, paddingBottom: 4 * baseUnit },
});
