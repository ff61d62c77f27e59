/** All our calls are of one type, which the service writes before their id. */
export const CALL_TYPE = 'default';

export const fullIdOf = (callId: string) => `${CALL_TYPE}:${callId}`;

export const callIdOf = (fullId: string) => fullId.slice(fullId.indexOf(':') + 1);
