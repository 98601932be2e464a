/** Every failure of a request to the back end. */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    message: string,
    /** An HTTP status, 0 when nothing was reached, or the code of a callable function: "functions/not-found". */
    readonly status: number | string,
    /** The back end's own code, or one of the client's: "TIMEOUT", "NETWORK_ERROR", "CLOUD_FUNCTION_ERROR". */
    readonly code?: string,
    /** The user's own words that are the reason. */
    readonly about?: string,
    /** What it costs, when the points don't cover it. */
    readonly price?: number,
  ) {
    super(message);
  }

  get isNetworkError(): boolean {
    return this.status === 0;
  }

  get isClientError(): boolean {
    return typeof this.status === 'number' && this.status >= 400 && this.status < 500;
  }

  get isServerError(): boolean {
    return typeof this.status === 'number' && this.status >= 500;
  }
}
