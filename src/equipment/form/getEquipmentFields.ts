import type { EquipmentFormValues } from "#/data/store/assetForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { getAssigneePicker } from "#/layouts/people";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import { navigation } from "#/platform/navigation/navigation";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";

export const EMPTY_FORM: EquipmentFormValues = {
  name: "",
  description: "",
  assignees: [],
  vendors: [],
  clientAttachments: [],
  thumbnailLocalId: null,
  customFieldValues: {},
};

type Draft = Partial<EquipmentFormValues>;

interface Options<Values> {
  componentId: string;
  /** What was touched on this screen. */
  form: Partial<Values>;
  defaultForm: Values;
  onChange: (update: (old: Draft) => Draft) => void;
}

/** The values that a form shows, and what the fields do that assets and locations have alike. */
export function getEquipmentFields<Values extends EquipmentFormValues>({
  componentId,
  form,
  defaultForm,
  onChange,
}: Options<Values>) {
  const values: Values = {
    ...defaultForm,
    ...form,
    customFieldValues: { ...defaultForm.customFieldValues, ...form.customFieldValues },
  };
  const change = (changes: Draft) => onChange(() => changes);
  return {
    componentId,
    values,
    change,
    changeCustomField: (id: number, value: string) =>
      onChange((old) => ({ customFieldValues: { ...old.customFieldValues, [id]: value } })),
    changeAttachments: (update: AttachmentsUpdate) =>
      onChange((old) => getThumbnailLocalIdAndClientAttachmentsForFormChange(old, defaultForm, update)),
    pickTeams: () =>
      void navigation.push(
        componentId,
        getAssigneePicker({
          includeTeams: true,
          includeUsers: false,
          canInviteMembers: false,
          pickedValues: values.assignees,
          onPick: (assignees) => change({ assignees }),
        }),
      ),
    pickVendors: () =>
      void navigation.push(
        componentId,
        getVendorListMultiPicker({ pickedValues: values.vendors, onPick: (vendors) => change({ vendors }) }),
      ),
  };
}

export type EquipmentFields<Values extends EquipmentFormValues = EquipmentFormValues> = ReturnType<
  typeof getEquipmentFields<Values>
>;
