export interface IdentitySession {
  token: string;
  /** Called when the token has expired. */
  renewToken(): Promise<string>;
  locale: string;
  /** The keys are the service's own names. Light and dark mode get the same colours. */
  colors: Record<string, string>;
}

/** The external service that verifies a user's identity on its own screens. */
export interface IdentityService {
  /**
   * Resolves when these screens close, to the service's name for how far the user came. `failure` is set if the
   * service broke down, for example because of a refused token or without a connection.
   */
  launch(session: IdentitySession): Promise<{ status: string; failure?: string }>;
}
