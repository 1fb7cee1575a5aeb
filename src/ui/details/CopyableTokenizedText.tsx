import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { PressableText } from "#/platform/controls/PressableText";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

/** A description that can be copied with a long press. */
export const CopyableTokenizedText = (tokenizedText: ITokenizedTextFragment) => (
  <LongPressActions getTextToCopy={() => tokenizedText.text ?? ""}>
    {({ onLongPress }) => (
      <PressableText onLongPress={onLongPress}>
        <TokenizedTextView {...tokenizedText} />
      </PressableText>
    )}
  </LongPressActions>
);
