import { formatForProfile } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { Profile } from "#/people/profile/data/Profile";
import { getUserReadableRole } from "#/people/shared/roles";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { Spacer } from "#/ui/containers/Spacer";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";
import { Rows } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

/** The role, the ways to reach the person, and their last visit. */
export function ProfileFacts({ user }: { user: Profile }) {
  const { t, i18n } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const { email, phoneNumber, lastVisitedAt, orgUser } = user;
  const absence = t(orgUser ? "users-profile::notInOrg" : "users-profile::leftOrg");
  const lastVisit = useAtThisMoment((now) =>
    lastVisitedAt ? formatForProfile(lastVisitedAt, now, dateFormatLocale) : absence,
  );
  return (
    <>
      <Spacer.LegacyGray />
      <Rows>
        <SectionRow
          label={t("users-list::headers.role")}
          content={getUserReadableRole(i18n, user)}
          contentAccent
        />
        <EmailRow email={email} contentAccent />
        <PhoneRow phoneNumber={phoneNumber} contentAccent />
        <SectionRow label={t("users-profile::lastVisit")} content={lastVisit} contentAccent />
      </Rows>
    </>
  );
}
