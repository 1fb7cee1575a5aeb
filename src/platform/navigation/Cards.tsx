import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenStack, ScreenStackItem } from "react-native-screens";
import { DOUBLE_TAP } from "#/platform/controls/doubleTap";
import type { ModalOptions } from "#/platform/navigation/types";

export interface Card {
  id: string;
  /** Of a modal; absent for the root and for the screens of a stack. */
  modal?: ModalOptions;
  content: ReactNode;
}

interface Props {
  /** The last one is on top. */
  cards: readonly Card[];
  /** The system closed the card by a gesture of its own. */
  onClosed: (id: string) => void;
}

const PRESENTATIONS = { fullScreen: "fullScreenModal", transparent: "transparentModal" } as const;

/** A pile of screens with the system's own transitions. */
export function Cards({ cards, onClosed }: Props) {
  const { length } = cards;
  const lastLength = useRef(length);
  const closedAt = useRef(0);
  useEffect(() => {
    if (length < lastLength.current) closedAt.current = Date.now();
    lastLength.current = length;
  }, [length]);

  return (
    // When a double tap closes a screen, its second tap isn't meant for the screen below.
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={() => Date.now() - closedAt.current < DOUBLE_TAP}
    >
      <ScreenStack style={styles.fill}>
        {cards.map(({ id, modal, content }, index) => (
          <ScreenStackItem
            key={id}
            screenId={id}
            activityState={2}
            stackPresentation={modal ? PRESENTATIONS[modal.presentation ?? "fullScreen"] : "push"}
            stackAnimation={modal?.animation ?? "default"}
            headerConfig={{ hidden: true }}
            accessibilityElementsHidden={index < cards.length - 1}
            importantForAccessibility={index < cards.length - 1 ? "no-hide-descendants" : "auto"}
            onDismissed={() => onClosed(id)}
            style={StyleSheet.absoluteFill}
            contentStyle={styles.fill}
          >
            {content}
          </ScreenStackItem>
        ))}
      </ScreenStack>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
