export interface Events<Payloads> {
  on<Name extends keyof Payloads>(
    name: Name,
    handler: (payload: Payloads[Name]) => void,
  ): () => void;
  emit<Name extends keyof Payloads>(name: Name, payload: Payloads[Name]): void;
}

export function createEvents<Payloads>(): Events<Payloads> {
  const handlers = new Map<keyof Payloads, Set<(payload: never) => void>>();
  return {
    on(name, handler) {
      const listeners = handlers.get(name) ?? new Set();
      handlers.set(name, listeners.add(handler));
      return () => void listeners.delete(handler);
    },
    emit(name, payload) {
      handlers.get(name)?.forEach((handler) => handler(payload as never));
    },
  };
}
