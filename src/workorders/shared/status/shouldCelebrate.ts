import { getFirstWorkOrderCompleted, setFirstWorkOrderCompleted } from "#/data/storage/appValues";

/** The first completion on a device, and then one in ten. */
export async function shouldCelebrate(): Promise<boolean> {
  if (await getFirstWorkOrderCompleted()) return Math.random() <= 0.1;
  void setFirstWorkOrderCompleted(true);
  return true;
}
