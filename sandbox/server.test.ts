// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startSandbox } from './server';

let server: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  server = await startSandbox({ port: 0, webBuild: '' });
});
afterAll(() => server.close());

const post = (path: string, body: object) =>
  fetch(server.url + path, { method: 'POST', body: JSON.stringify(body) });

test.each([
  ['/%zz', undefined],
  ['//no:port', undefined],
  ['/services/login/send-code', 'no JSON'],
  ['/services/support-messenger/boot', '{}'],
])('%s with the body %j is refused as the app expects it', async (path, body) => {
  const answer = await fetch(server.url + path, { method: body ? 'POST' : 'GET', body });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toEqual({
    error: { code: expect.any(String), traceId: answer.headers.get('tid') },
  });
});

test('the lists of what arrived hold nothing that signs somebody in', async () => {
  const email = 'fan@tavio.test';
  const { PRIVY_APP_ID: appId, PRIVY_CLIENT_ID: clientId } =
    server.browserStart('').settings!.public!;
  await post('/services/login/send-code', { appId, clientId, email });
  const [mail] = await (await fetch(`${server.url}/sandbox/mail`)).json();
  await post('/services/login/login-with-code', { appId, clientId, email, code: mail.code });
  const messenger = { pluginKey: 'SECRET', profile: { name: 'tidelantern' } };
  const { session } = await (await post('/services/support-messenger/boot', messenger)).json();
  await fetch(`${server.url}/services/support-messenger/conversation?session=${session}`);

  const lists = await Promise.all(
    ['requests', 'events'].map(async (name) =>
      (await fetch(`${server.url}/sandbox/${name}`)).text(),
    ),
  );
  const told = lists.join();
  expect(told).toContain('tidelantern');
  for (const secret of [mail.code, session, 'SECRET']) expect(told).not.toContain(secret);
});
