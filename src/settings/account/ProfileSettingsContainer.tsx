/*
 * Connects the account screen to the session, the identity provider, navigation and the mutation
 * for user properties. The view reports presses; they push a screen, start a sign-in or sign-out
 * action, or put a sheet's name into local state. The sheets are rendered beside the view, and
 * what is chosen in them goes through one shared `save`.
 */
import { useState } from "react";
import { logout } from "#/auth/shared/session/logout";
import { useIdp } from "#/auth/shared/useIdp";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IAuthTypes, type ISetUserPropertiesInput } from "#/data/schema.generated";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getOfflineSettings } from "#/layouts/offline";
import { getProfileEdit } from "#/layouts/people";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { refetchSettings } from "#/session/refetchSettings";
import { AccountSettingsView, type AccountSheet } from "#/settings/account/AccountSettingsView";
import { FirstDayOfWeekSheet } from "#/settings/account/FirstDayOfWeekSheet";
import { useAskToUnlink } from "#/settings/account/useAskToUnlink";
import { DateFormatPreferenceSheet } from "#/settings/preferences/DateFormatPreferenceSheet";
import { LanguageSheet } from "#/settings/shared/LanguageSheet";
import { openDesktopLink } from "#/settings/openDesktopLink";
import { useEditUserPropertiesMutation } from "#/settings/shared/useEditUserPropertiesMutation";

export function ProfileSettingsContainer({ componentId, userId }: PropsOf<"screens.profile.settings">) {
  const { user } = useAuthUserRole();
  const { locale } = useLocalizationInformation().userLocalizationInfo;
  const idp = useIdp({ email: user?.email, userId });
  const askToUnlink = useAskToUnlink(idp);
  const editUserProperties = useEditUserPropertiesMutation();
  // Undefined means that no sheet is open. As there is a single value, two sheets can't show at
  // the same time.
  const [sheet, setSheet] = useState<AccountSheet>();
  // Has to stay below the hooks: React needs them called in the same order on every render, also
  // while there is no user.
  if (!user) return null;

  const hideSheet = () => setSheet(undefined);

  // Callers pass only the property that changed, such as `{ firstDayOfWeek }`. The same properties
  // go to analytics before the mutation starts, so a change is tracked even if saving it fails.
  const save = (properties: ISetUserPropertiesInput["properties"], onSuccess?: () => void) => {
    Analytics.trackMutation("user.edit.properties", { ...properties });
    void runSingleMutation(editUserProperties({ variables: { input: { userId: user.id, properties } } }), {
      onSuccess,
    });
  };

  // Someone who signs in by SAML is asked about unlinking; anyone else starts linking at once.
  // Only the date format asks for the settings again after it is saved: its sheet reads
  // `dateFormatLocale`, a different field from the `dateFormat` that is sent.
  return (
    <>
      <AccountSettingsView
        user={user}
        idp={idp}
        onEditProfile={() => void navigation.push(componentId, getProfileEdit(user.id))}
        onGoToOfflineSettings={() => void navigation.push(componentId, getOfflineSettings())}
        onShowSheet={setSheet}
        onSingleSignOn={user.authType === IAuthTypes.Saml ? askToUnlink : () => void idp.linkAccount()}
        onGoToDesktop={() => openDesktopLink(user.email)}
        onSignOut={() => void logout("ProfileSettingsContainer")}
        onRefetch={refetchSettings}
      />
      <DateFormatPreferenceSheet
        show={sheet === "dateFormat"}
        dateFormatLocale={user.properties?.localizationInformation?.dateFormatLocale}
        onChange={(dateFormat) => save({ dateFormat }, () => void refetchSettings())}
        onClose={hideSheet}
      />
      <FirstDayOfWeekSheet
        isShowing={sheet === "firstDayOfWeek"}
        currentFirstDayOfWeek={user.customizations?.firstDayOfWeek}
        onFirstDayChange={(firstDayOfWeek) => save({ firstDayOfWeek })}
        onHideSheet={hideSheet}
      />
      <LanguageSheet
        isShowing={sheet === "language"}
        languageLocale={locale}
        onChange={(chosen) => save({ locale: chosen })}
        onHideSheet={hideSheet}
      />
    </>
  );
}
