import type { ApiConfig } from './types';

/**
 * What the façade was configured with. It stands apart from the façade because the request slices and the token
 * renewal read it for every request, while the façade itself is built on them.
 */
export const apiContext: { xClientId?: string; config?: ApiConfig } = {};
