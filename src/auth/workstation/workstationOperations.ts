import { EditUserPinDocument } from "#/auth/workstation/EditUserPin.generated";
import { StartWorkstationModeDocument } from "#/auth/workstation/StartWorkstationMode.generated";
import { StopWorkstationModeDocument } from "#/auth/workstation/StopWorkstationMode.generated";
import { WorkstationModeQueryDocument } from "#/auth/workstation/WorkstationModeQuery.generated";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";

export const useWorkstationModeQuery = () =>
  useZLQuery(WorkstationModeQueryDocument, { fetchPolicy: "cache-and-network" });

export const useStartWorkstationModeMutation = () => useZLMutation(StartWorkstationModeDocument)[0];

export const useStopWorkstationModeMutation = () => useZLMutation(StopWorkstationModeDocument)[0];

export const useEditUserPinMutation = () => useZLMutation(EditUserPinDocument)[0];
