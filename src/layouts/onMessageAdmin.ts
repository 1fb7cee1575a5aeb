import { routeInApp } from "#/layouts/routing/routeInApp";

/** For those who may not do something themselves: opens the conversations, where the administrators are. */
export const onMessageAdmin = (): void => routeInApp({ type: "CONVERSATIONS" });
