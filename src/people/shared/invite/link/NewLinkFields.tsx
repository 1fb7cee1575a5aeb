import { IOrganizationRole } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { EXPIRY_OPTIONS } from "#/people/shared/invite/link/expiry";
import { RoleSegmentedControl } from "#/people/shared/invite/RoleSegmentedControl";
import { Spacer } from "#/ui/containers/Spacer";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { ThemedText } from "#/ui/text/ThemedText";

export interface NewLink {
  /** null for a link that never expires. */
  days: number | null;
  role: IOrganizationRole;
}

interface Props extends NewLink {
  onChange: (link: NewLink) => void;
}

export function NewLinkFields({ days, role, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ThemedText color="textDefault" size="Normal" weight="SemiBold">
        {t("users-list::expiresIn")}
      </ThemedText>
      <Spacer.Small />
      <SegmentedControl
        theme="gray"
        values={EXPIRY_OPTIONS.map(({ label }) => t(label))}
        selectedIndex={EXPIRY_OPTIONS.findIndex((option) => option.days === days)}
        onTabPress={(index) => onChange({ days: EXPIRY_OPTIONS[index]?.days ?? null, role })}
      />
      <Spacer />
      <ThemedText color="textDefault" size="Normal" weight="SemiBold">
        {t("users-profile::actions.selectRole")}
      </ThemedText>
      <Spacer.Small />
      {/* As for a member, without the administrator's role: anybody may get hold of the link. */}
      <RoleSegmentedControl
        theme="gray"
        role={role}
        currentUserRole={IOrganizationRole.Member}
        onRoleChange={(chosen) => onChange({ days, role: chosen })}
      />
    </>
  );
}
