import { waitForRoot } from "#/app/startUp/rootChoice";
import { isLinkRecord } from "#/layouts/routing/LinkRecord";
import { routeInApp } from "#/layouts/routing/routeInApp";
import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { describeLink } from "#/outside/describeLink";
import { logger } from "#/outside/logger";
import type { LinkEvent } from "#/platform/services/deepLinks";

/** A weak connection: the link's parameters may be there all the same. */
const TRANSIENT_ERRORS = [
  "Request to Branch server timed out",
  "Branch API Error: poor network connectivity",
  "Trouble reaching the Branch servers, please try again shortly.",
];

export function followLink({ error, params }: LinkEvent): void {
  const link = params && describeLink(params);
  if (error && !TRANSIENT_ERRORS.some((text) => error.includes(text))) {
    logger.error(error, { from: "branch::subscribe", params: link });
  }
  if (!params?.["+clicked_branch_link"]) return;
  Analytics.trackEvent("Metadata::branch.linkClick", link);
  if (isLinkRecord(params)) routeInApp(params);
  else if (params.type) logger.error(`Couldn't resolve branch type ${String(params.type)}`, link);
}

export const subscribeToDeeplink = (): void =>
  DeepLinkService.subscribe((event) => void waitForRoot().then(() => followLink(event)));
