import { type ReactNode, useEffect } from "react";
import { navigation } from "#/platform/navigation/navigation";

interface Props<Entity> {
  componentId: string;
  entity: Entity | null | undefined;
  loading: boolean;
  children: (entity: Entity) => ReactNode;
}

/** A modal whose entity can't be loaded closes: unseen, it would keep every touch from the screen below. */
export function WhenLoaded<Entity>({ componentId, entity, loading, children }: Props<Entity>) {
  const isMissing = !entity && !loading;
  useEffect(() => {
    if (isMissing) void navigation.dismissModal(componentId);
  }, [componentId, isMissing]);

  return entity ? children(entity) : null;
}
