/*
 * Builds a component that puts the store, the GraphQL client and action sheets around a screen.
 * The screen mounts once the client is there and the stored state is restored.
 */
import { Provider } from "react-redux";
import { describeScreen } from "#/app/screens/describeScreen";
import { GraphQLProvider } from "#/app/screens/GraphQLProvider";
import { PersistedStoreGate } from "#/app/screens/PersistedStoreGate";
import { store } from "#/data/store/store";
import { FreezeWhileCovered } from "#/platform/navigation/FreezeWhileCovered";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

/** For screens that are shown while nobody is signed in, or while it isn't known who. */
export function provideAnonymousScreenGlobals<Props extends object>(
  Screen: ScreenComponent<Props>,
): ScreenComponent<Props> {
  // Each call makes a new component type, so wrap a screen once and not while rendering: React
  // would drop its state.
  function AnonymousScreenProvider(props: Props & ComponentProps) {
    return (
      <Provider store={store}>
        <GraphQLProvider>
          <PersistedStoreGate>
            <ActionSheetProvider>
              <FreezeWhileCovered componentId={props.componentId}>
                <Screen {...props} />
              </FreezeWhileCovered>
            </ActionSheetProvider>
          </PersistedStoreGate>
        </GraphQLProvider>
      </Provider>
    );
  }
  // Without this each wrapper would carry the same name in React's tools. A screen function called
  // `SignIn` gives "AnonymousScreenProvider(SignIn)", one without a name
  // "AnonymousScreenProvider(Component)".
  AnonymousScreenProvider.displayName = describeScreen("AnonymousScreenProvider", Screen);
  return AnonymousScreenProvider;
}
