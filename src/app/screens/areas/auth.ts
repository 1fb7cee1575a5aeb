import { anonymous, screen, type Screens } from "#/app/screens/kinds";

export const auth = {
  "screens.workstationmode": screen(
    async () => (await import("#/auth/workstation/WorkstationModeContainer")).WorkstationModeContainer,
  ),
  "screens.workstationmode.managepin": screen(
    async () =>
      (await import("#/auth/workstation/WorkstationManagePinContainer")).WorkstationManagePinContainer,
  ),
  "modals.orgswitcher": screen(
    async () => (await import("#/auth/organization/OrganizationSwitcherModal")).OrganizationSwitcherModal,
  ),
  "auth.workorder.invite": anonymous(
    async () => (await import("#/auth/workOrderInvite/WorkOrderInviteContainer")).WorkOrderInviteContainer,
  ),
  "auth.workorder.preview": anonymous(
    async () => (await import("#/auth/workOrderInvite/WorkOrderPreviewContainer")).WorkOrderPreviewContainer,
  ),
  "auth.signup.name": anonymous(
    async () => (await import("#/auth/signUp/SignUpNameContainer")).SignUpNameContainer,
  ),
  "auth.signup.credential": anonymous(
    async () => (await import("#/auth/signUp/SignUpCredentialContainer")).SignUpCredentialContainer,
  ),
  "auth.signup.namecredential": anonymous(
    async () => (await import("#/auth/signUp/SignUpNameCredentialContainer")).SignUpNameCredentialContainer,
  ),
  "auth.signin": anonymous(async () => (await import("#/auth/signIn/SignInContainer")).SignInContainer),
  "auth.verifycode": anonymous(
    async () => (await import("#/auth/verifyCode/VerifyCodeContainer")).VerifyCodeContainer,
  ),
  "auth.verifycodev2": anonymous(
    async () => (await import("#/auth/verifyCode/AuthVerifyCodeContainer")).AuthVerifyCodeContainer,
  ),
  "auth.profile.create": anonymous(
    async () => (await import("#/auth/profile/CreateProfileContainer")).CreateProfileContainer,
  ),
  "auth.saml.signIn": anonymous(
    async () => (await import("#/auth/saml/AuthSamlSignInContainer")).AuthSamlSignInContainer,
  ),
  "screens.authuserloader": anonymous(
    async () => (await import("#/auth/shared/session/AuthUserLoader")).AuthUserLoader,
  ),
  "screens.switchingorganization": anonymous(
    async () =>
      (await import("#/auth/organization/SwitchingOrganizationContainer")).SwitchingOrganizationContainer,
  ),
  "screens.workstationmode.login": anonymous(
    async () =>
      (await import("#/auth/workstation/WorkstationPinLoginContainer")).WorkstationPinLoginContainer,
  ),
  "screens.workstationmode.userlist": anonymous(
    async () =>
      (await import("#/auth/workstation/WorkstationUserListContainer")).WorkstationUserListContainer,
  ),
} satisfies Partial<Screens>;
