import { customInstance } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

export const postApi = <Answer>(path: string, config: RequestConfig = {}, options: RequestOptions = {}) =>
  customInstance<Answer>({ ...config, url: path, method: 'POST' }, options);
