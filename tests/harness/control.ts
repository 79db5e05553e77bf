/** The controls of the sandbox at this address: `control('POST', 'clock', { advanceMs: 1000 })`. */
export const controlOf =
  (url: string) =>
  async <Answer = unknown>(method: string, path: string, body?: object): Promise<Answer> => {
    const options = { method, body: body && JSON.stringify(body) };
    const response = await fetch(`${url}/sandbox/${path}`, options);
    if (!response.ok) throw new Error(`${path}: ${await response.text()}`);
    return (await response.json()) as Answer;
  };
