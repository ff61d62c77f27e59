import { postApi } from './postApi';
import type { RequestConfig, RequestOptions } from './types';

const LONGEST_WAIT_MS = 60_000;

/**
 * Asks for what a screen shows. A connection may die without a word, and the system itself would wait for ever;
 * a question can be given up and asked anew. What moves money cannot: other calls wait as long as it takes.
 */
export const readApi = <Answer>(path: string, config?: RequestConfig, options?: RequestOptions) =>
  postApi<Answer>(path, { timeout: LONGEST_WAIT_MS, ...config }, options);
