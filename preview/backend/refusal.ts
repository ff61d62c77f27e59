/** An answer other than success, as the backend words it. */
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
