/** The type of all our calls. The service's full ids consist of this type, a colon and the call's own id. */
export const CALL_TYPE = 'default';

export const fullIdOf = (callId: string) => `${CALL_TYPE}:${callId}`;

export const callIdOf = (fullId: string) => fullId.slice(fullId.indexOf(':') + 1);
