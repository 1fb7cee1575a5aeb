import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";

/** Calls the operation of the latest render when the component goes away. */
export function useWillUnmount(operation: () => void): void {
  const latest = useMemoizedCallback(operation);
  useDidMount(() => latest);
}
