// biome-ignore lint/suspicious/noExplicitAny: each event has a different payload, known to emitter and handlers
type Handler = (payload?: any) => void;

/** Connects components that have no common parent to pass callbacks through. */
export class CustomEventEmitter {
  private readonly handlers = new Map<string, Set<Handler>>();

  /** Returns a function that removes the handler. */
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

  /** Without `event`, removes the handlers of all events. */
  removeAllListeners(event?: string): void {
    for (const [name, handlers] of this.handlers) {
      if (event && name !== event) continue;
      handlers.clear();
      this.handlers.delete(name);
    }
  }
}

export const eventBus = new CustomEventEmitter();
