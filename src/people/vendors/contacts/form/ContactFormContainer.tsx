/*
 * Runs the form for a new or existing vendor contact. The values shown are the start values
 * overlaid with a kept draft, and each change goes into that draft. Submitting checks the form,
 * works out the changes, and either hands them to the vendor's form or sends them through
 * `onSave`. If phone numbers are rejected, people can confirm them, which submits again without
 * that validation.
 */
import { useRef, useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import type { SendableDraft } from "#/data/graphql/late/createOnce";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import {
  getHomeCountryCode,
  tryFormatPhoneNumber,
  tryGetPhoneNumberCountryCode,
  tryToPrettyPhoneNumber,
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
import {
  confirmRejectedPhones,
  getRejectedPhones,
  type OnPhoneError,
} from "#/people/vendors/contacts/rejectedPhones";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Changes = Partial<VendorContactFormValues>;

interface Draft extends VendorContactFormValues {
  /** The country of a number without calling code. Typing an international number changes it. */
  country: string;
}

interface Props {
  componentId: string;
  /** The key under which its draft is kept. */
  formId: string;
  /** Absent for a new contact. */
  contact?: VendorContactDraft;
  /** In a vendor's form, gets the changes instead of `onSave`: they are saved with the vendor. */
  onHandBack?: (changes: Changes & { base?: VendorContactDraft }) => void;
  onSave: (
    changes: Changes,
    options: { draft: SendableDraft; base: Changes; onError: OnPhoneError },
    skipPhoneNumberValidation?: boolean,
  ) => Promise<MutationRun<unknown>>;
}

/**
 * Missing fields become empty strings, so the inputs always have a value. Only a new contact gets
 * a random color; an existing one without a color keeps an empty string.
 */
function getStart(contact: VendorContactDraft | undefined, ownNumber?: string | null): Draft {
  const { name, role, email, phoneNumber, extension, color } = contact ?? { color: getRandomAccentColor() };
  return {
    name: name ?? "",
    role: role ?? "",
    email: email ?? "",
    phoneNumber: tryToPrettyPhoneNumber(phoneNumber) ?? "",
    extension: extension ?? "",
    color: color ?? "",
    country: getHomeCountryCode(phoneNumber, ownNumber),
  };
}

export function ContactFormContainer({ componentId, formId, contact, onHandBack, onSave }: Props) {
  const { t, i18n } = useTranslation();
  const { submit } = useSubmission({ locksScreen: true });
  const ownNumber = useAuthUserRole().user?.phoneNumber;
  // Computed once per mount: a call on each render would give a new contact another random color
  // every time.
  const [start] = useState(() => getStart(contact, ownNumber));
  const draft = useDraft(getOtherForms<Draft>(), formId);
  const form = { ...start, ...draft.form };
  const [errors, setErrors] = useState<ContactErrors>({});
  // Undefined for a new contact, which has no earlier values to compare with.
  const stored = contact && start;
  /** What the service has for sure: if no answer comes, what was sent may have arrived or not. */
  const known = useRef<Changes>({ ...stored });

  function change(field: keyof VendorContactFormValues, value: string) {
    // The first change sets `base` and later ones keep it, so it stays what the person saw when
    // the draft was begun, even if the form is reopened with newer values.
    draft.onChangeForm((old) => ({ [field]: value, base: old.base ?? stored }));
    // A phone number that can be formatted and belongs to another country switches the country; an
    // unfinished one leaves it. Any change here clears the errors of both number and extension. In
    // the other fields except the extension, blank text keeps the error in place.
    if (field === "phoneNumber") {
      const international = tryFormatPhoneNumber(value, form.country);
      const country = international && tryGetPhoneNumberCountryCode(international);
      if (country) draft.onChangeForm(() => ({ country }));
      setErrors({ ...errors, phoneNumber: undefined, extension: undefined });
    } else if (value.trim() || field === "extension") setErrors({ ...errors, [field]: undefined });
  }

  async function save(skipPhoneNumberValidation?: boolean) {
    const found = checkContact(form, stored);
    setErrors(found ?? {});
    if (found) return;
    // Compares with `known` and not with `start`, since an earlier attempt may have left some
    // fields uncertain.
    const changes = getContactChanges(form, form.country, known.current);
    const seen = { ...start, ...draft.form.base };
    // As the service writes it.
    const base = getContactChanges(seen, seen.country);
    // A contact already changed in the vendor's form keeps its older `base`, so several edits
    // still refer to the first state. Without an id there is nothing stored to refer to, so the
    // changes go alone.
    if (onHandBack) {
      onHandBack(contact?.id ? { ...changes, base: contact.base ?? base } : changes);
      draft.settle();
      await navigation.close(componentId);
      return;
    }
    // A failure without rejected phones is just shown. Otherwise, confirming runs `save(true)`,
    // which goes through the checks and the comparison again.
    const showFailure: OnPhoneError = (failure) =>
      getRejectedPhones(failure.refusal?.errors).length === 0
        ? showMutationFailure(failure)
        : confirmRejectedPhones(
            i18n,
            t("vendors-contacts::errors.phone"),
            () => void submit(() => save(true)),
          );
    // Has to happen before sending. If the role was "Sales" and "Support" is sent without an
    // answer, `known` no longer has a role, so going back to "Sales" isn't taken for unchanged.
    for (const field of Object.keys(changes)) Reflect.deleteProperty(known.current, field);
    const run = await draft.sendDraft(
      onSave(changes, { draft, base, onError: showFailure }, skipPhoneNumberValidation),
    );
    // After a failure the form stays open, so people can correct the values and submit again.
    if (run.success) await navigation.close(componentId);
  }
  useNavigationButtonPress(() => void submit(save), componentId, "SubmitContactForm");

  // The default color comes from `start`, so it stays the same when another color is chosen.
  return <VendorContactForm form={form} defaultColor={start.color} errors={errors} onChange={change} />;
}
