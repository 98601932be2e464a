export { ApiError } from './ApiError';
export {
  createApiClient,
  getCloudFunctionsBaseUrl,
  HTTP_ERROR_FALLBACK_PREFIX,
  isHttpErrorFallback,
  parseHttpError,
  type ApiClient,
  type ApiClientOptions,
} from './apiClient';
export { callFunction, type CallableFunctions } from './callFunction';
