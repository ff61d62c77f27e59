export interface IdentitySession {
  token: string;
  /** Called when the token has expired. */
  renewToken(): Promise<string>;
  locale: string;
  /** By the service's own names; the same on light and dark. */
  colors: Record<string, string>;
}

/** The outside service that verifies a person on screens of its own. */
export interface IdentityService {
  /**
   * Ends when those screens close, with the service's word for how far the person came. `failure` is there when
   * it broke down, as for a refused token or without a connection.
   */
  launch(session: IdentitySession): Promise<{ status: string; failure?: string }>;
}
