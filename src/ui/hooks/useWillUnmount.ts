import { useDidMount } from "#/ui/hooks/useDidMount";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

/** Calls the latest `operation` when the component is unmounted. */
export function useWillUnmount(operation: () => void): void {
  const latest = useMemoizedCallback(operation);
  useDidMount(() => latest);
}
