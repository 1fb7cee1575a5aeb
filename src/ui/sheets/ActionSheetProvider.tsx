import { createContext, type ReactNode, Suspense, use, useState } from "react";
import { lazyComponent } from "#/platform/runtime/lazyComponent";

export interface ActionSheetOptions {
  title?: string;
  message?: string;
  options: string[];
  /** Dismissing the sheet counts as choosing this one. */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** Calls back with the index of the chosen option once the sheet has closed. */
export type ShowActionSheet = (
  options: ActionSheetOptions,
  onChosen: (index: number) => void | Promise<unknown>,
) => void;

interface ActionSheetProps {
  showActionSheetWithOptions: ShowActionSheet;
  /** For what is chosen without a sheet: `useIsChoiceRunning` tells of it, too. */
  runChoice: (choice: () => void | Promise<unknown>) => void;
}

const ActionSheetContext = createContext<ActionSheetProps | null>(null);

export function useActionSheet(): ActionSheetProps {
  const actionSheet = use(ActionSheetContext);
  if (!actionSheet) throw new Error("No ActionSheetProvider around this component");
  return actionSheet;
}

const RunningContext = createContext(0);

/** Whether what was chosen still goes on: Android takes seconds to copy the photos that somebody has picked. */
export const useIsChoiceRunning = (): boolean => use(RunningContext) > 0;

/** Most screens never show one. */
const ActionSheet = lazyComponent(async () => (await import("#/ui/sheets/ActionSheet")).ActionSheet);

interface Request extends ActionSheetOptions {
  /** Gives each request a new sheet. If a choice opens the next one at once, `show` isn't false in between. */
  number: number;
  onChosen: Parameters<ShowActionSheet>[1];
}

/** Also turns an error before the choice's first `await` into a rejection. */
const run = async (choice: () => void | Promise<unknown>) => choice();

export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState<Request>();
  const [isShown, setShown] = useState(false);
  const [running, setRunning] = useState(0);
  // It never changes: opening a sheet must not render the whole screen anew.
  const [actionSheet] = useState<ActionSheetProps>(() => ({
    showActionSheetWithOptions: (options, onChosen) => {
      setRequest((former) => ({ ...options, onChosen, number: (former?.number ?? 0) + 1 }));
      setShown(true);
    },
    runChoice(choice) {
      setRunning((count) => count + 1);
      void run(choice).finally(() => setRunning((count) => count - 1));
    },
  }));

  const onClose = (index: number | undefined) => {
    setShown(false);
    if (index !== undefined) actionSheet.runChoice(() => request?.onChosen(index));
  };

  return (
    <ActionSheetContext value={actionSheet}>
      <RunningContext value={running}>{children}</RunningContext>
      {request && (
        <Suspense>
          <ActionSheet key={request.number} request={request} show={isShown} onClose={onClose} />
        </Suspense>
      )}
    </ActionSheetContext>
  );
}
