import { type ComponentType, createContext, type ReactNode, use, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";
import { ThemedText } from "#/ui/ThemedText";
import { Touchable } from "#/ui/Touchable";

export interface ActionSheetOptions {
  title?: string;
  message?: string;
  options: string[];
  /** Dismissing the sheet counts as choosing this one. */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** Calls back with the index of the chosen option once the sheet has closed. */
export type ShowActionSheet = (options: ActionSheetOptions, onChosen: (index: number) => void) => void;

export interface ActionSheetProps {
  showActionSheetWithOptions: ShowActionSheet;
}

const ActionSheetContext = createContext<ActionSheetProps | null>(null);

export function useActionSheet(): ActionSheetProps {
  const actionSheet = use(ActionSheetContext);
  if (!actionSheet) throw new Error("No ActionSheetProvider around this component");
  return actionSheet;
}

/** Hands the component `showActionSheetWithOptions`. */
export function connectActionSheet<Props extends object>(Component: ComponentType<Props & ActionSheetProps>) {
  return function WithActionSheet(props: Props) {
    return <Component {...props} {...useActionSheet()} />;
  };
}

interface Request extends ActionSheetOptions {
  onChosen: (index: number) => void;
}

interface Props {
  children: ReactNode;
}

export function ActionSheetProvider({ children }: Props) {
  const [request, setRequest] = useState<Request>();
  const [isShown, setShown] = useState(false);
  const chosen = useRef<number>(undefined);
  // Its identity is part of the contract: a new sheet must not render the whole screen anew.
  const [actionSheet] = useState<ActionSheetProps>(() => ({
    showActionSheetWithOptions: (options, onChosen) => {
      setRequest({ ...options, onChosen });
      setShown(true);
    },
  }));

  const choose = (index: number, onCloseSheet: () => Promise<void>) => {
    chosen.current ??= index;
    void onCloseSheet();
  };
  const onClose = () => {
    const index = chosen.current ?? request?.cancelButtonIndex;
    chosen.current = undefined;
    setShown(false);
    if (index !== undefined) request?.onChosen(index);
  };

  return (
    <ActionSheetContext value={actionSheet}>
      {children}
      <BottomSheet
        label={request?.title}
        show={isShown}
        enableDynamicHeight
        enableContentPadding={false}
        closeButton={null}
        onClose={onClose}
      >
        {({ onCloseSheet }) =>
          request && (
            <>
              {(request.title || request.message) && (
                <View style={styles.heading}>
                  {request.title && (
                    <ThemedText role="heading" color="textSupporting" size="Small" weight="SemiBold">
                      {request.title}
                    </ThemedText>
                  )}
                  {request.message && (
                    <ThemedText color="textSupporting" size="Smaller">
                      {request.message}
                    </ThemedText>
                  )}
                </View>
              )}
              {request.options.map((label, index) => (
                <Touchable
                  // Labels may be alike.
                  // eslint-disable-next-line react/no-array-index-key
                  key={index}
                  underlayColor={Colors.backgroundShadeLegacy}
                  activeOpacity={1}
                  style={[styles.option, index === request.cancelButtonIndex && styles.cancel]}
                  onPress={() => choose(index, onCloseSheet)}
                >
                  <ThemedText size="Normal" color={getColor(request, index)}>
                    {label}
                  </ThemedText>
                </Touchable>
              ))}
            </>
          )
        }
      </BottomSheet>
    </ActionSheetContext>
  );
}

function getColor({ cancelButtonIndex, destructiveButtonIndex }: Request, index: number) {
  if (index === destructiveButtonIndex) return "danger";
  return index === cancelButtonIndex ? "textSupporting" : "textDefault";
}

const styles = StyleSheet.create({
  heading: {
    gap: 0.5 * Dimensions.baseUnit,
    paddingHorizontal: 3 * Dimensions.baseUnit,
    paddingBottom: 1.5 * Dimensions.baseUnit,
  },
  option: {
    minHeight: 6.5 * Dimensions.baseUnit,
    justifyContent: "center",
    paddingVertical: Dimensions.baseUnit,
    paddingHorizontal: 3 * Dimensions.baseUnit,
  },
  cancel: { borderTopWidth: Dimensions.borderWidth, borderTopColor: Colors.borderDefault },
});
