import { IUserMessageParentType } from "#/data/schema.generated";
import type { ThreadQueryState } from "#/messaging/threads/data/ThreadQueryState";
import { MessageThreadScreen } from "#/messaging/threads/MessageThreadScreen";

interface Options {
  useMessageThreadQuery: (parentId: number) => ThreadQueryState;
  /** false: read only, whatever the service says. */
  canWrite?: boolean;
  /** Without it the composer asks for a comment. */
  inputPlaceholderDefault?: "message";
}

interface Props {
  componentId: string;
  parentId: number;
  parentType: IUserMessageParentType;
  noMessagesText?: string;
}

/** Makes the screen, or the tab, that shows one kind of thread. */
export function makeMessageThreadContainer({ useMessageThreadQuery, ...options }: Options) {
  return function MessageThreadContainer({ parentId, parentType, ...props }: Props) {
    const query = useMessageThreadQuery(parentId);
    return (
      <MessageThreadScreen
        {...options}
        {...props}
        parent={{ id: parentId, type: parentType }}
        query={query}
      />
    );
  };
}
