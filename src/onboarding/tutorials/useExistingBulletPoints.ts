import { useEffect } from "react";
import type { LearnMoreProps } from "#/layouts/props/onboarding";
import { logger } from "#/outside/logger";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = Pick<LearnMoreProps, "title" | "callToAction"> &
  ComponentProps & { bulletPoints?: LearnMoreProps["bulletPoints"] };

/** Missing bullet points are the caller's mistake: this is reported, and the rest of the explanation is shown. */
export function useExistingBulletPoints({ componentId, title, callToAction, bulletPoints }: Props) {
  const isMissing = !bulletPoints;
  useEffect(() => {
    if (isMissing) logger.error("No bullet points in learnmore", { from: componentId, callToAction, title });
  }, [isMissing, componentId, callToAction, title]);
  return bulletPoints ?? [];
}
