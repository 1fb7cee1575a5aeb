import { i18n } from "#/i18n/i18n";
import { getUniqueId } from "#/layouts/buttons";
import { withoutBottomTabs } from "#/layouts/options";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import type { ComponentLayout, NavigationOptions, StackLayout } from "#/platform/navigation/types";

type Props<Name extends ScreenName> = keyof ScreenProps[Name] extends never
  ? { props?: undefined }
  : object extends ScreenProps[Name]
    ? { props?: ScreenProps[Name] }
    : { props: ScreenProps[Name] };

interface Look extends NavigationOptions {
  /** The id of what the screen shows; it makes the component's id readable. */
  idSuffix?: string | number;
  title?: string;
  hidesTabs?: boolean;
}

type Given<Name extends ScreenName> = Look & Props<Name>;

/** The layout of one screen, with a new id and the texts of this moment. */
export function makeLayout<Name extends ScreenName>(
  name: Name,
  ...[given]: object extends Given<Name> ? [given?: Given<Name>] : [given: Given<Name>]
): ComponentLayout {
  const { props, idSuffix, title, hidesTabs, ...options }: Look & { props?: object } = given ?? {};
  const { topBar } = options;
  return {
    component: {
      id: getUniqueId(name, idSuffix),
      name,
      options: {
        // Forms for edits show no title.
        ...(name.endsWith(".edit") && { heading: i18n.t("actions.edit") }),
        ...options,
        ...(hidesTabs && withoutBottomTabs),
        topBar: {
          ...topBar,
          ...(title === undefined ? {} : { title: { text: title } }),
          // Screen readers call the arrow by it.
          backButton: {
            ...topBar?.backButton,
            title: topBar?.backButton?.title?.trim() || i18n.t("actions.back"),
          },
        },
      },
      passProps: props,
    },
  };
}

/** A stack that begins with the given screen: what a root or a modal needs to open further ones. */
export const makeStackOf = (
  child: ComponentLayout,
  name = `${child.component.name}.stack`,
  options?: NavigationOptions,
): StackLayout => ({ stack: { id: getUniqueId(name), children: [child], options } });
