/**
 * The last request whose answer may be lost. What the service holds by now tells whether it has arrived, or somebody else
 * has changed the thing since: either way it isn't sent again.
 */
export interface Attempt<Sent, Held> {
  sent: Sent;
  /** What the service held until then. */
  held: Held;
}
