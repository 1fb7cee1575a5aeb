import { useZLMutation } from "#/data/graphql/useZLMutation";
import { addSampleContent } from "#/onboarding/demo/changeDemoLists";
import { StartDemoModeDocument } from "#/onboarding/demo/StartDemoMode.generated";

export function useStartDemoModeMutation() {
  const [startDemoMode] = useZLMutation(StartDemoModeDocument, {
    update: (cache, { data }) => addSampleContent(cache, data?.startDemoMode),
  });
  return startDemoMode;
}
