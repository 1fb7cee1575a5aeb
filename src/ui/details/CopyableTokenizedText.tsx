import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { PressableText } from "#/platform/controls/PressableText";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

/** A description that a long press copies. */
export const CopyableTokenizedText = (tokenizedText: ITokenizedTextFragment) => (
  <LongPressActions getTextToCopy={() => tokenizedText.text ?? ""}>
    {({ onLongPress }) => (
      <PressableText onLongPress={onLongPress}>
        <TokenizedTextView {...tokenizedText} />
      </PressableText>
    )}
  </LongPressActions>
);
