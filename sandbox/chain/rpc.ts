/** A refusal in JSON-RPC's own form. */
export class RpcError extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly data?: string,
  ) {
    super(message);
  }
}

export type RpcMethods = Record<string, (...params: unknown[]) => unknown>;

/** Answers one JSON-RPC request, or a list of them. */
export async function answerRpc(methods: RpcMethods, request: unknown): Promise<unknown> {
  if (Array.isArray(request)) return Promise.all(request.map((one) => answerOne(methods, one)));
  return answerOne(methods, request);
}

async function answerOne(methods: RpcMethods, request: unknown): Promise<object> {
  const { id = null, method, params = [] } = (request ?? {}) as Record<string, unknown>;
  const answer = { jsonrpc: '2.0', id };
  try {
    if (typeof method !== 'string' || !Array.isArray(params)) {
      throw new RpcError(-32600, 'invalid request');
    }
    const run = Object.hasOwn(methods, method) ? methods[method] : undefined;
    if (!run) throw new RpcError(-32601, `the method ${method} does not exist`);
    return { ...answer, result: (await run(...params)) ?? null };
  } catch (error) {
    if (error instanceof RpcError) {
      const { code, message, data } = error;
      return { ...answer, error: { code, message, data } };
    }
    console.error(`${String(method)} failed:`, error);
    return { ...answer, error: { code: -32603, message: 'internal error' } };
  }
}
