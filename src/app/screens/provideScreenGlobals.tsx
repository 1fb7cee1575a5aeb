import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";
import { describeScreen } from "#/app/screens/describeScreen";
import { GraphQLProvider } from "#/app/screens/GraphQLProvider";
import { PersistedStoreGate } from "#/app/screens/PersistedStoreGate";
import { AuthUserProvider } from "#/auth/shared/session/AuthUserProvider";
import { store } from "#/data/store/store";
import { EntityLabelsProvider } from "#/i18n/organization/EntityLabelsProvider";
import { EntityTitlePlaceholdersProvider } from "#/i18n/organization/EntityTitlePlaceholdersProvider";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";
import { OrganizationFlagsProviderContainer } from "#/session/providers/OrganizationFlagsProviderContainer";
import { OrganizationPermissionsProviderContainer } from "#/session/providers/OrganizationPermissionsProviderContainer";
import { OrganizationExperimentalsProviderContainer } from "#/session/providers/OrganizationExperimentalsProviderContainer";
import { RequiredFieldsProviderContainer } from "#/session/providers/RequiredFieldsProviderContainer";
import { WorkOrderPriorityLabelsProviderContainer } from "#/session/providers/WorkOrderPriorityLabelsProviderContainer";
import { updateWorkstationActivity } from "#/session/workstationActivity";
import { ScreenLockProvider } from "#/ui/containers/ScreenLock";
import { ToastContainer } from "#/ui/feedback/ToastContainer";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { NavigationContextProvider } from "#/ui/navigation/NavigationContext";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

interface Options {
  /** false for a part of another screen: both would show the same toast. */
  showToasts?: boolean;
  /** The screen isn't stopped while others cover it: it keeps its tab's badge up to date and freezes its own view. */
  staysLive?: boolean;
}

/** Gives a screen of a signed-in person everything that it reads, and stops drawing it while another covers it. */
export function provideScreenGlobals<Props extends object>(
  Screen: ScreenComponent<Props>,
  { showToasts = true, staysLive = false }: Options = {},
): ScreenComponent<Props> {
  function ScreenProvider(props: Props & ComponentProps) {
    const { componentId } = props;
    return (
      <ActivityView>
        <Provider store={store}>
          <ToastContainer showToasts={showToasts}>
            <GraphQLProvider>
              <OrganizationPermissionsProviderContainer>
                <OrganizationFlagsProviderContainer>
                  <OrganizationExperimentalsProviderContainer>
                    <EntityLabelsProvider>
                      <EntityTitlePlaceholdersProvider>
                        <WorkOrderPriorityLabelsProviderContainer>
                          <RequiredFieldsProviderContainer>
                            <NavigationContextProvider componentId={componentId}>
                              <SignedIn>
                                <ActionSheetProvider>
                                  <ScreenLockProvider>
                                    {staysLive ? (
                                      <Screen {...props} />
                                    ) : (
                                      <FreezeWithSettings componentId={componentId}>
                                        <Screen {...props} />
                                      </FreezeWithSettings>
                                    )}
                                  </ScreenLockProvider>
                                </ActionSheetProvider>
                              </SignedIn>
                            </NavigationContextProvider>
                          </RequiredFieldsProviderContainer>
                        </WorkOrderPriorityLabelsProviderContainer>
                      </EntityTitlePlaceholdersProvider>
                    </EntityLabelsProvider>
                  </OrganizationExperimentalsProviderContainer>
                </OrganizationFlagsProviderContainer>
              </OrganizationPermissionsProviderContainer>
            </GraphQLProvider>
          </ToastContainer>
        </Provider>
      </ActivityView>
    );
  }
  ScreenProvider.displayName = describeScreen("ScreenProvider", Screen);
  return ScreenProvider;
}

/**
 * For what stands in a top bar. It gets the person and the organization's words, but no flags or rights. Its screen
 * watches all the rest already, and each further watcher costs time at every answer.
 */
export function provideTitleGlobals<Props extends object>(
  Title: ScreenComponent<Props>,
): ScreenComponent<Props> {
  function ScreenProvider(props: Props & ComponentProps) {
    return (
      <ActivityView>
        <Provider store={store}>
          <GraphQLProvider>
            <SignedIn>
              <FreezeWithSettings componentId={props.componentId}>
                <Title {...props} />
              </FreezeWithSettings>
            </SignedIn>
          </GraphQLProvider>
        </Provider>
      </ActivityView>
    );
  }
  ScreenProvider.displayName = describeScreen("ScreenProvider", Title);
  return ScreenProvider;
}

/** For what lies over the screens: it shows no toasts and asks for no more than it needs. */
export function provideOverlayScreenGlobals<Props extends object>(
  Overlay: ScreenComponent<Props>,
): ScreenComponent<Props> {
  function ScreenProvider(props: Props & ComponentProps) {
    return (
      <Provider store={store}>
        <GraphQLProvider>
          <OrganizationPermissionsProviderContainer>
            <OrganizationFlagsProviderContainer>
              <EntityLabelsProvider>
                <EntityTitlePlaceholdersProvider>
                  <NavigationContextProvider componentId={props.componentId}>
                    <SignedIn>
                      <Overlay {...props} />
                    </SignedIn>
                  </NavigationContextProvider>
                </EntityTitlePlaceholdersProvider>
              </EntityLabelsProvider>
            </OrganizationFlagsProviderContainer>
          </OrganizationPermissionsProviderContainer>
        </GraphQLProvider>
      </Provider>
    );
  }
  ScreenProvider.displayName = describeScreen("ScreenProvider", Overlay);
  return ScreenProvider;
}

interface SlotProps {
  children: ReactNode;
}

/** TalkBack and keyboards press without a touch. React Native's types don't know this event. */
const touchless = { onClickCapture: updateWorkstationActivity };

/** A person on a shared device stays signed in while somebody touches it. */
function ActivityView({ children }: SlotProps) {
  useEffect(updateWorkstationActivity, []);
  return (
    <View
      style={styles.fill}
      onPointerDownCapture={updateWorkstationActivity}
      onTouchStart={updateWorkstationActivity}
      {...touchless}
    >
      {children}
    </View>
  );
}

function SignedIn({ children }: SlotProps) {
  return (
    <AuthUserProvider>
      {({ loading }) => !loading && <PersistedStoreGate>{children}</PersistedStoreGate>}
    </AuthUserProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
