/*
 * Ties the names of the sign-in, sign-up, invite and workstation screens to functions that import
 * their code when called. The kind around each import decides what surrounds the screen:
 * `anonymous` for what can be opened before it is known who uses the app, `screen` for the rest.
 * The prefix of a name doesn't tell which it is: `screens.workstationmode` and
 * `screens.workstationmode.login` get different wrappers.
 */
import { anonymous, screen, type Screens } from "#/app/screens/kinds";

/**
 * `satisfies` checks names and types against `Screens` but keeps the exact keys. With a type
 * annotation instead, each entry would read as possibly undefined.
 */
export const auth = {
  "screens.workstationmode": screen(() => import("#/auth/workstation/WorkstationModeContainer")),
  "screens.workstationmode.managepin": screen(
    () => import("#/auth/workstation/WorkstationManagePinContainer"),
  ),
  "modals.orgswitcher": screen(() => import("#/auth/organization/OrganizationSwitcherModal")),
  "auth.workorder.invite": anonymous(() => import("#/auth/workOrderInvite/WorkOrderInviteContainer")),
  "auth.workorder.preview": anonymous(() => import("#/auth/workOrderInvite/WorkOrderPreviewContainer")),
  "auth.signup.name": anonymous(() => import("#/auth/signUp/SignUpNameContainer")),
  "auth.signup.credential": anonymous(() => import("#/auth/signUp/SignUpCredentialContainer")),
  "auth.signup.namecredential": anonymous(() => import("#/auth/signUp/SignUpNameCredentialContainer")),
  "auth.signin": anonymous(() => import("#/auth/signIn/SignInContainer")),
  "auth.verifycode": anonymous(() => import("#/auth/verifyCode/VerifyCodeContainer")),
  "auth.verifycodev2": anonymous(() => import("#/auth/verifyCode/AuthVerifyCodeContainer")),
  "auth.profile.create": anonymous(() => import("#/auth/profile/CreateProfileContainer")),
  "auth.saml.signIn": anonymous(() => import("#/auth/saml/AuthSamlSignInContainer")),
  "screens.authuserloader": anonymous(() => import("#/auth/shared/session/AuthUserLoader")),
  "screens.switchingorganization": anonymous(
    () => import("#/auth/organization/SwitchingOrganizationContainer"),
  ),
  "screens.workstationmode.login": anonymous(() => import("#/auth/workstation/WorkstationPinLoginContainer")),
  "screens.workstationmode.userlist": anonymous(
    () => import("#/auth/workstation/WorkstationUserListContainer"),
  ),
} satisfies Partial<Screens>;
