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

/** Returns the item with this id, and refuses the request if there is none. */
export function byId<Item extends { id: number }>(items: Item[], id: string | number): Item {
  const item = items.find((one) => one.id === Number(id));
  if (!item) throw new Refusal('NotFound', 'There is no such record');
  return item;
}
