/** Carries the session token, and under its lower-case name the token that renews it. */
export const FX_TOKEN = 'FX-Token';
