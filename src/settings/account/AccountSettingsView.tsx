/*
 * Lays out the account screen: the profile card, the button to pause notifications, the rows of
 * settings, the sign-out row and the footer. It keeps no state and starts no request itself; each
 * press goes to a handler from the props. Three of the rows share a single handler and tell it by
 * name which sheet they want.
 */
import { JoinSsoOrganizationsRow } from "#/auth/shared/JoinSsoOrganizationsRow";
import type { IdpContext } from "#/auth/shared/useIdp";
import type { AuthUser } from "#/data/storage/AuthUser";
import { useTranslation } from "#/i18n/i18n";
import { ProfileCard } from "#/settings/account/ProfileCard";
import { SettingsFooter } from "#/settings/layout/SettingsFooter";
import { SettingsPage } from "#/settings/layout/SettingsPage";
import { SettingsRows } from "#/settings/layout/SettingsRows";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { PauseNotificationsButton } from "#/settings/notifications/PauseNotificationsButton";
import { SignOutRow } from "#/settings/shared/SignOutRow";
import { CalendarIcon } from "#/ui/icons/actions";
import { FirstDayOfWeekIcon, LanguageIcon, SSOIcon, ZelmorantIcon } from "#/ui/icons/settings";
import { OfflineIcon } from "#/ui/icons/states";

/**
 * The caller keeps one of these names as the open sheet and compares against them, so a new sheet
 * needs a name here, a row below and a sheet in the caller.
 */
export type AccountSheet = "dateFormat" | "firstDayOfWeek" | "language";

interface Props {
  /**
   * Never null here: the caller has to wait until the user is known.
   */
  user: AuthUser["user"];
  idp: IdpContext;
  onEditProfile: () => void;
  onGoToOfflineSettings: () => void;
  onShowSheet: (sheet: AccountSheet) => void;
  /**
   * Reaches its row only if `idp.idpId` is set; otherwise the row gets no press handler. What a
   * press does, linking or unlinking, is decided by the caller.
   */
  onSingleSignOn: () => void;
  onGoToDesktop: () => void;
  onSignOut: () => void;
  onRefetch: () => Promise<unknown>;
}

/**
 * The remaining handlers are gathered in `on`, while `onShowSheet` is taken out because rows call
 * it with an argument.
 */
export function AccountSettingsView({ user, idp, onShowSheet, ...on }: Props) {
  const { t } = useTranslation();
  return (
    <SettingsPage onRefetch={on.onRefetch}>
      <ProfileCard user={user} onEdit={on.onEditProfile} />
      <PauseNotificationsButton />
      <SettingsSection title={t("account-settings::accountSettings")}>
        <SettingsRows
          rows={[
            {
              icon: OfflineIcon,
              text: t("account-settings::offlineSettings"),
              onPress: on.onGoToOfflineSettings,
            },
            { icon: CalendarIcon, text: t("dates::dateFormat"), onPress: () => onShowSheet("dateFormat") },
            {
              icon: FirstDayOfWeekIcon,
              text: t("dates::calendarFirstDayTitle"),
              onPress: () => onShowSheet("firstDayOfWeek"),
            },
            {
              icon: LanguageIcon,
              text: t("componentLabels.language"),
              onPress: () => onShowSheet("language"),
            },
            {
              icon: SSOIcon,
              text: t("account-settings::samlSSO"),
              onPress: idp.idpId ? on.onSingleSignOn : undefined,
            },
          ]}
        />
        {idp.possibleOrganizations.length > 0 && <JoinSsoOrganizationsRow idpContext={idp} />}
      </SettingsSection>
      <SettingsSection>
        <SettingsRows
          rows={[
            { icon: ZelmorantIcon, text: t("account-settings::getDesktopApp"), onPress: on.onGoToDesktop },
          ]}
        />
      </SettingsSection>
      <SettingsSection>
        <SignOutRow onPress={on.onSignOut} />
      </SettingsSection>
      <SettingsFooter showContactSupport showVersion />
    </SettingsPage>
  );
}
