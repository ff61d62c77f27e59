import { type UseMutationResult, useMutation } from '@tanstack/react-query';
import { changeApi } from './changeApi';
import type { ApiError, MutationHookOptions, RequestConfig } from './types';

export function useMutationApi<
  ResponseData,
  Variables extends RequestConfig = RequestConfig,
  Context = unknown,
>(
  path: string,
  { mutation, request }: MutationHookOptions<ResponseData, Variables, Context> = {},
): UseMutationResult<ResponseData, ApiError, Variables, Context> {
  return useMutation<ResponseData, ApiError, Variables, Context>({
    ...mutation,
    mutationFn: (variables) => changeApi<ResponseData>(path, variables, request),
  });
}
