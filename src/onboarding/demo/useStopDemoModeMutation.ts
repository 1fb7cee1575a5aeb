import { useZLMutation } from "#/data/graphql/useZLMutation";
import { removeSampleContent } from "#/onboarding/demo/changeDemoLists";
import { StopDemoModeDocument } from "#/onboarding/demo/StopDemoMode.generated";

export function useStopDemoModeMutation() {
  const [stopDemoMode] = useZLMutation(StopDemoModeDocument, {
    update: (cache, { data }) => removeSampleContent(cache, data?.stopDemoMode),
  });
  return stopDemoMode;
}
