import type { ComponentType, ReactNode } from "react";

type BarIcon = ComponentType<{ fill?: string; size?: number }>;

export interface BarButton {
  /** Two buttons of one bar may share it: both then do the same. */
  id: string;
  text?: string;
  icon?: BarIcon;
  /** What a screen reader says; needed where a button shows only an icon. */
  label?: string;
  /** true unless given. */
  enabled?: boolean;
  color?: string;
  /** For one that switches something: on and off are two buttons, or a double tap would switch it back. */
  isOn?: boolean;
}

export interface TopBarOptions {
  /** true unless given. */
  visible?: boolean;
  /** The screen begins at the top edge, under the bar. */
  drawBehind?: boolean;
  noBorder?: boolean;
  backgroundColor?: string;
  title?: {
    text?: string;
    color?: string;
    /** Takes the place of the text, which only screen readers hear then. Its id is the component id that the component receives. */
    component?: { name: string; id?: string; passProps?: object };
  };
  backButton?: {
    title?: string;
    color?: string;
    /** Shows the title in place of the arrow; otherwise only screen readers hear it. */
    showTitle?: boolean;
    visible?: boolean;
  };
  leftButtons?: BarButton[];
  rightButtons?: BarButton[];
  /** Hides them while the screen shows no content that they could act on. */
  hidesRightButtons?: boolean;
}

export interface BottomTabOptions {
  text?: string;
  icon?: BarIcon;
  selectedIcon?: BarIcon;
  selectedIconColor?: string;
  /** Empty for none. */
  badge?: string;
  badgeColor?: string;
}

export interface BottomTabsOptions {
  /** false hides the tabs while the screen is on top. */
  visible?: boolean;
  /** Selects the tab whose stack has this id. */
  currentTabId?: string;
  backgroundColor?: string;
  color?: string;
  selectedColor?: string;
}

export interface StatusBarOptions {
  /** The colour of its signs. */
  style?: "light" | "dark";
  backgroundColor?: string;
  visible?: boolean;
}

export interface ModalOptions {
  /** "transparent" leaves the screen below in sight. */
  presentation?: "fullScreen" | "transparent";
  /** How the system shows and closes it. */
  animation?: "default" | "fade" | "none";
}

export interface NavigationOptions {
  topBar?: TopBarOptions;
  bottomTab?: BottomTabOptions;
  bottomTabs?: BottomTabsOptions;
  statusBar?: StatusBarOptions;
  layout?: { backgroundColor?: string };
  modal?: ModalOptions;
  /** false lets touches beside the overlay's own content through. */
  overlay?: { interceptTouches?: boolean };
  /** What browsers call a screen without a title: its first heading, unless its layout knows better. */
  heading?: string;
  /** The name of the thing that it shows, where its bar says only "Details". */
  subject?: string;
}

export interface ComponentLayout {
  component: { id: string; name: string; options?: NavigationOptions; passProps?: object };
}

export interface StackLayout {
  stack: { id: string; children: ComponentLayout[]; options?: NavigationOptions };
}

export interface BottomTabsLayout {
  bottomTabs: { id: string; children: StackLayout[]; options?: NavigationOptions };
}

/** What can be pushed, shown as a modal or made the root. */
export type Layout = ComponentLayout | StackLayout;
export type RootLayout = Layout | BottomTabsLayout;

/** Every registered component receives its id beside the properties of its layout. */
export interface ComponentProps {
  componentId: string;
}

export type ScreenComponent<Props = object> = (props: Props & ComponentProps) => ReactNode;
