// biome-ignore lint/suspicious/noExplicitAny: each event has a payload of its own, known to both its ends
type Handler = (payload?: any) => void;

/** Joins components that have no parent through which they could pass callbacks. */
export class CustomEventEmitter {
  private readonly handlers = new Map<string, Set<Handler>>();

  /** Gives the function that takes the handler off again. */
  on(event: string, handler: Handler): () => void {
    const handlers = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, handlers.add(handler));
    return () => {
      handlers.delete(handler);
    };
  }

  emit(event: string, ...payload: [payload?: unknown]): void {
    this.handlers.get(event)?.forEach((handler) => {
      handler(...payload);
    });
  }

  /** Of one event, or of all. */
  removeAllListeners(event?: string): void {
    for (const [name, handlers] of this.handlers) {
      if (event && name !== event) continue;
      handlers.clear();
      this.handlers.delete(name);
    }
  }
}

export const eventBus = new CustomEventEmitter();
