export function onChangedInOtherTab(
  key: string,
  listener: (before: string | null, now: string | null) => void,
): void {
  addEventListener("storage", (event) => {
    if (event.key === key) listener(event.oldValue, event.newValue);
  });
}

export const restartTab = (): void => location.reload();
