/*
 * Runs the assignee picker's query with the caller's variables and returns the query's result
 * unchanged.
 */
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  AssigneePickerQueryDocument,
  type IAssigneePickerQueryVariables,
} from "#/people/shared/AssigneePickerQuery.generated";

export const useAssigneePickerQuery = (variables: IAssigneePickerQueryVariables) =>
  useZLQuery(AssigneePickerQueryDocument, { variables });
