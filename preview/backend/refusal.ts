/** An error response of the backend. Handlers throw it. */
export class Refusal extends Error {
  constructor(
    readonly type: string,
    message = '',
    readonly status = 400,
  ) {
    super(message);
  }

  get body() {
    return { type: this.type, data: { message: this.message } };
  }
}
