import { useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import type { IMutationError } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import {
  formatPrettyPhoneNumber,
  getDeviceCountryCode,
  getPhoneNumberCountryCode,
  tryFormatPhoneNumber,
  tryGetPhoneNumberCountryCode,
} from "#/i18n/phoneNumbers";
import type { VendorContactDraft } from "#/layouts/props/people";
import { getRandomAccentColor } from "#/people/colors/accentColors";
import {
  checkContact,
  type ContactErrors,
  getContactChanges,
  type VendorContactFormValues,
} from "#/people/vendors/contacts/form/contactRules";
import { VendorContactForm } from "#/people/vendors/contacts/form/VendorContactForm";
import { confirmRejectedPhones, getRejectedPhones } from "#/people/vendors/contacts/rejectedPhones";
import { navigation } from "#/platform/navigation/navigation";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Changes = Partial<VendorContactFormValues>;

interface Props {
  componentId: string;
  /** Absent for a new one. */
  contact?: VendorContactDraft;
  /** Inside a vendor's form: takes the place of saving. */
  onHandBack?: (changes: Changes) => void;
  onSave: (
    changes: Changes,
    skipPhoneNumberValidation?: boolean,
  ) => Promise<MutationRun<{ errors?: IMutationError[] | null }>>;
}

function getStart(contact?: VendorContactDraft) {
  const { name, role, email, phoneNumber, extension, color } = contact ?? { color: getRandomAccentColor() };
  const country = phoneNumber ? getPhoneNumberCountryCode(phoneNumber) : getDeviceCountryCode();
  const values: VendorContactFormValues = {
    name: name ?? "",
    role: role ?? "",
    email: email ?? "",
    phoneNumber: phoneNumber ? formatPrettyPhoneNumber(phoneNumber, country) : "",
    extension: extension ?? "",
    color: color ?? "",
  };
  return { country, values };
}

export function ContactFormContainer({ componentId, contact, onHandBack, onSave }: Props) {
  const { t, i18n } = useTranslation();
  const { submit } = useSubmission({ locksScreen: true });
  const [start] = useState(() => getStart(contact));
  const [form, setForm] = useState(start.values);
  const [country, setCountry] = useState(start.country);
  const [errors, setErrors] = useState<ContactErrors>({});
  const stored = contact && start.values;

  function change(field: keyof VendorContactFormValues, value: string) {
    setForm({ ...form, [field]: value });
    if (field === "phoneNumber") {
      const international = tryFormatPhoneNumber(value, country);
      setCountry((international && tryGetPhoneNumberCountryCode(international)) || country);
      setErrors({ ...errors, phoneNumber: undefined, extension: undefined });
    } else if (value.trim() || field === "extension") setErrors({ ...errors, [field]: undefined });
  }

  async function save(skipPhoneNumberValidation?: boolean) {
    const found = checkContact(form, stored);
    setErrors(found ?? {});
    if (found) return;
    const changes = getContactChanges(form, country, stored);
    onHandBack?.(changes);
    const run = onHandBack ? undefined : await onSave(changes, skipPhoneNumberValidation);
    if (!run || run.success) await navigation.close(componentId);
    else if (getRejectedPhones(run.refusal?.errors).length === 0) showMutationFailure(run);
    else
      confirmRejectedPhones(i18n, t("vendors-contacts::errors.phone"), () => void submit(() => save(true)));
  }
  useNavigationButtonPress(() => void submit(save), componentId, "SubmitContactForm");

  return (
    <VendorContactForm form={form} defaultColor={start.values.color} errors={errors} onChange={change} />
  );
}
