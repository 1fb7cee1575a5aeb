import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ScreenStack, ScreenStackItem } from "react-native-screens";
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
export const Cards = ({ cards, onClosed }: Props) => (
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
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
