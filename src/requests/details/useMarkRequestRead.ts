import { IReadMarkerEntityType } from "#/data/schema.generated";
import { useMarkEntityReadMutation } from "#/messaging/shared/useMarkEntityReadMutation";

interface Request {
  id: number;
  updatedAt?: string | null;
}

/** Gives the function that marks a request as read, up to its last change. A failure isn't shown. */
export function useMarkRequestRead() {
  const markEntityRead = useMarkEntityReadMutation();
  return ({ id, updatedAt }: Request): void => {
    const input = { entityId: id, entityType: IReadMarkerEntityType.WorkRequest, lastReadAt: updatedAt };
    markEntityRead(input).catch(() => {});
  };
}
