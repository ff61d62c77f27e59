import { type UseMutationResult, useMutation } from '@tanstack/react-query';
import { postApi } from './customInstance';
import type { ApiError, MutationHookOptions, RequestConfig } from './types';

export function useMutationApi<Answer, Variables extends RequestConfig = RequestConfig, Context = unknown>(
  path: string,
  { mutation, request }: MutationHookOptions<Answer, Variables, Context> = {},
): UseMutationResult<Answer, ApiError, Variables, Context> {
  return useMutation<Answer, ApiError, Variables, Context>({
    ...mutation,
    mutationFn: (variables) => postApi<Answer>(path, variables, request),
  });
}
