/*
 * Builds the screens that a person meets before and while signing in: the carousel, a work order
 * invitation and its preview, sign-in, code entry and sign-up. The builders hand props and a look
 * to makeLayout, and the two Root builders wrap the result in a stack so that further screens can
 * be pushed onto it. Both roots also stand in a table by name, from which getAuthRoot picks and
 * the white list reads its keys. Nothing here opens a screen; callers get a layout back.
 */
import { makeLayout, makeStackOf } from "#/layouts/makeLayout";
import { makeGoToEditButton, makeMoreOptionsButton } from "#/layouts/buttons";
import { baseTopBar, contactSupportTopBar } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import { logger } from "#/outside/logger";
import { isAndroid } from "#/platform/device/device";
import type { NavigationOptions, StackLayout } from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import { NavigationTheme } from "#/theme/NavigationTheme";

const statusBar = NavigationTheme.defaultStatusBar;
/**
 * Goes to the stack and not to the screen in it, which keeps options of its own, such as the
 * carousel's hidden bar.
 */
const rootOptions: NavigationOptions = { topBar: baseTopBar, statusBar };

/** The arrow lies on the screen's own background, where the white of other bars can't be seen. */
const supportOptions = (): NavigationOptions => ({
  topBar: { ...contactSupportTopBar(), backButton: { color: Colors.textEmphasis } },
  statusBar,
});

/**
 * visible has to come after the spread, so that it wins over whatever baseTopBar holds.
 */
export const getAuthCarousel = (props?: ScreenProps["auth.carousel"]) =>
  makeLayout("auth.carousel", { props, topBar: { ...baseTopBar, visible: false }, statusBar });

/**
 * The second argument is only the readable part of the stack's id; getUniqueId adds the time and a
 * counter, so two roots built in a row still differ.
 */
export const getAuthCarouselRoot = (props?: ScreenProps["auth.carousel"]): StackLayout =>
  makeStackOf(getAuthCarousel(props), "auth.carousel.root", rootOptions);

/**
 * supportOptions() runs at each call, so screens don't share one options object.
 */
export const getAuthWorkOrderInvite = (props?: ScreenProps["auth.workorder.invite"]) =>
  makeLayout("auth.workorder.invite", { props, ...supportOptions() });

export const getAuthWorkOrderInviteRoot = (props?: ScreenProps["auth.workorder.invite"]): StackLayout =>
  makeStackOf(getAuthWorkOrderInvite(props), "auth.workorder.inviteroot", rootOptions);

/** Looks like the bar of a work order; both buttons ask the visitor to sign up. */
export const getAuthWorkOrderPreview = (props: ScreenProps["auth.workorder.preview"]) =>
  makeLayout("auth.workorder.preview", {
    props,
    topBar: {
      backgroundColor: isAndroid ? "transparent" : Colors.white,
      drawBehind: false,
      backButton: { color: Colors.textEmphasis },
      rightButtons: [
        makeGoToEditButton("handleInteraction", Colors.textEmphasis),
        makeMoreOptionsButton("handleInteraction", Colors.textEmphasis),
      ],
    },
    statusBar,
  });

export const getSignIn = (props?: ScreenProps["auth.signin"]) =>
  makeLayout("auth.signin", { props, ...supportOptions() });

export const getSamlSignIn = (props: ScreenProps["auth.saml.signIn"]) =>
  makeLayout("auth.saml.signIn", { props, ...supportOptions() });

export const getVerifyCode = (props: ScreenProps["auth.verifycode"]) =>
  makeLayout("auth.verifycode", { props, ...supportOptions() });

export const getVerifyCodeV2 = (props: ScreenProps["auth.verifycodev2"]) =>
  makeLayout("auth.verifycodev2", { props, ...supportOptions() });

export const getSignUpNameCredential = (props?: ScreenProps["auth.signup.namecredential"]) =>
  makeLayout("auth.signup.namecredential", { props, ...supportOptions() });

export const getSignUpName = (props?: ScreenProps["auth.signup.name"]) =>
  makeLayout("auth.signup.name", { props, ...supportOptions() });

export const getSignUpCredential = (props: ScreenProps["auth.signup.credential"]) =>
  makeLayout("auth.signup.credential", { props, ...supportOptions() });

export const getCreateProfile = (props: ScreenProps["auth.profile.create"]) =>
  makeLayout("auth.profile.create", { props, ...supportOptions() });

/**
 * An entry added here reaches AuthRootName, the white list and getAuthRoot at once.
 */
const authRoots = {
  AUTH_CAROUSEL: getAuthCarouselRoot,
  AUTH_WORK_ORDER_INVITE: getAuthWorkOrderInviteRoot,
};

export type AuthRootName = keyof typeof authRoots;

/**
 * Looks at own keys only: "toString" is no root, though the in operator would find it on the
 * prototype.
 */
const isAuthRootName = (name: string): name is AuthRootName => Object.hasOwn(authRoots, name);

export const getAuthMethodsWhiteList = (): string[] => Object.keys(authRoots);

/** What signed-out people see first. Servers and links may name a root that this version doesn't know. */
export function getAuthRoot(name: AuthRootName, props?: ScreenProps["auth.carousel"]): StackLayout;
/**
 * For names known only at run time, whose callers must handle null. A name typed as AuthRootName
 * takes the overload above and gets a plain StackLayout.
 */
export function getAuthRoot(name: string, props?: ScreenProps["auth.carousel"]): StackLayout | null;
export function getAuthRoot(name: string, props?: ScreenProps["auth.carousel"]): StackLayout | null {
  // The props are typed as the carousel's but go to whichever builder is picked, so a new root has
  // to accept them too.
  if (isAuthRootName(name)) return authRoots[name](props);
  // An unknown name is logged and answered with null instead of an exception, which leaves the
  // choice of another root to the caller.
  logger.error("Unsupported Auth Method", { from: "getAuthRoot", method: name });
  return null;
}
