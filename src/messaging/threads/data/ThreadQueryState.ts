import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import type { MessageThread } from "#/messaging/shared/ThreadMessage";

/** What a screen knows of its thread. */
export interface ThreadQueryState {
  messageThread?: MessageThread | null;
  /** The conversation, work order or part. */
  parent?: {
    id: number;
    lastModified?: string | null;
    canWrite?: boolean | null;
    canWriteComments?: boolean | null;
  } | null;
  /** Without one the screen keeps its own title. */
  threadName?: string;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  /** Absent where there is no older page. */
  onFetchMore?: FetchMore;
  isOffline?: boolean;
  supportsOffline?: boolean;
}
