import { type ReactNode, useEffect } from "react";
import { navigation } from "#/platform/navigation/navigation";

interface Props<Entity> {
  componentId: string;
  entity: Entity | null | undefined;
  loading: boolean;
  children: (entity: Entity) => ReactNode;
}

/** Closes a modal whose entity can't be loaded: empty, it would be invisible and still block the screen below. */
export function WhenLoaded<Entity>({ componentId, entity, loading, children }: Props<Entity>) {
  const isMissing = !entity && !loading;
  useEffect(() => {
    if (isMissing) void navigation.dismissModal(componentId);
  }, [componentId, isMissing]);

  return entity ? children(entity) : null;
}
