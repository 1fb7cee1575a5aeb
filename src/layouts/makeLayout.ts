import { getUniqueId } from "#/layouts/buttons";
import type { ScreenName, ScreenProps } from "#/layouts/screens";
import type { ComponentLayout, NavigationOptions, StackLayout } from "#/platform/navigation/types";

type Props<Name extends ScreenName> = keyof ScreenProps[Name] extends never
  ? { props?: undefined }
  : object extends ScreenProps[Name]
    ? { props?: ScreenProps[Name] }
    : { props: ScreenProps[Name] };

type Given<Name extends ScreenName> = Props<Name> & {
  options?: NavigationOptions;
  /** Tells the instances of one screen apart in logs: the id of what the screen shows. */
  idSuffix?: string | number;
};

/** The layout of one screen, with a new id. */
export function makeLayout<Name extends ScreenName>(
  name: Name,
  ...[given]: object extends Given<Name> ? [given?: Given<Name>] : [given: Given<Name>]
): ComponentLayout {
  return {
    component: {
      id: getUniqueId(name, given?.idSuffix),
      name,
      options: given?.options,
      passProps: given?.props,
    },
  };
}

/** A stack that begins with the given screen: what a root or a modal needs to open further ones. */
export const makeStackOf = (
  child: ComponentLayout,
  name: string = `${child.component.name}.stack`,
  options?: NavigationOptions,
): StackLayout => ({ stack: { id: getUniqueId(name), name, children: [child], options } });
