import { type UseMutationResult, useMutation } from '@tanstack/react-query';
import { changeApi } from './changeApi';
import type { ApiError, MutationHookOptions, RequestConfig } from './types';

export function useMutationApi<Answer, Variables extends RequestConfig = RequestConfig, Context = unknown>(
  path: string,
  { mutation, request }: MutationHookOptions<Answer, Variables, Context> = {},
): UseMutationResult<Answer, ApiError, Variables, Context> {
  return useMutation<Answer, ApiError, Variables, Context>({
    ...mutation,
    mutationFn: (variables) => changeApi<Answer>(path, variables, request),
  });
}
