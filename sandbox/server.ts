import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { BrowserStart } from '@/platform/phone/start';
import { assetAt } from './assets';
import { addControls } from './controls';
import type { Feature } from './feature';
import { answerApi, refusal, respond } from './http/api';
import { BuiltApp, LiveApp } from './http/browserBuild';
import { Faults } from './http/faults';
import { answerPreflight } from './http/preflight';
import { RequestLog } from './http/requestLog';
import { Reply, Router } from './http/router';
import { loadFeatures } from './loadFeatures';
import { inScript } from './pages/page';
import { settingsFor } from './settings';
import { createWorld, type World } from './world';
import { albumFilesOf } from './world/albumFiles';
import type { Person } from './world/people';

export interface SandboxOptions {
  port: number;
  /** The folder of the exported browser build … */
  webBuild: string;
  /** … or the port of a running Metro, which then serves the app instead. */
  metroPort?: number;
  say?: (line: string) => void;
}

interface Run {
  world: World;
  routes: Router;
  faults: Faults;
  log: RequestLog;
}

/** What the phone of a signed-in person keeps in its credential storage. */
function credentialsOf(person: Person, { sessions, logins }: World): Record<string, string> {
  const login = logins.signIn(person.email, person.wasAbsLinked);
  // The login service knows them, and the app's own server lets them in no more.
  if (person.banned) return { LOGIN_SERVICE_RECORD: JSON.stringify(login) };
  const { accessToken, refreshToken } = sessions.issue(person);
  return {
    USER_ACCESS_TOKEN: accessToken,
    USER_REFRESH_TOKEN: refreshToken,
    USER_TOKEN_OWNER: login.user.id,
    LOGIN_SERVICE_RECORD: JSON.stringify(login),
  };
}

function readAddress(address: string, base: string): URL | undefined {
  try {
    const target = new URL(address, base);
    decodeURIComponent(target.pathname);
    return target;
  } catch {
    return undefined;
  }
}

export async function startSandbox({ port, webBuild, metroPort, say = () => {} }: SandboxOptions) {
  const features = await loadFeatures();
  let url = '';
  let run: Run;

  const start = () => {
    const world = createWorld();
    const routes = new Router();
    const parts = { world, routes, faults: new Faults(), log: new RequestLog() };
    features.forEach((feature: Feature) => feature({ world, routes, url, say }));
    addControls(routes, {
      ...parts,
      settings: () => settingsFor(url, world),
      reset: () => {
        world.hosted.close();
        run = start();
      },
    });
    return parts;
  };

  /** What the page tells the app, opened as the person with this address. */
  const browserStart = (email: string): BrowserStart => {
    const person = run.world.people.byEmail(email);
    return {
      settings: settingsFor(url, run.world),
      credentials: person && credentialsOf(person, run.world),
      files: person && albumFilesOf(person, run.world, url),
    };
  };
  const startScript = (page: URL) => {
    const start = browserStart(page.searchParams.get('as') ?? '');
    return `window.tavio=${inScript(start)}`;
  };
  const app = metroPort ? new LiveApp(metroPort, startScript) : new BuiltApp(webBuild, startScript);

  const answer = async (message: IncomingMessage, response: ServerResponse) => {
    if (message.method === 'OPTIONS') return answerPreflight(response);
    const target = readAddress(message.url ?? '/', url);
    if (!target) return respond(response, refusal(400, 'BAD_REQUEST'));
    const known = run.routes.find(message.method ?? 'GET', target.pathname);
    const isApi = /^\/(bff|sandbox|services|chain|web)\//.test(target.pathname);
    if (known || isApi) return answerApi(run, message, response, target);
    const asset = assetAt(target.pathname);
    if (asset) {
      const headers = { 'content-type': asset.type, 'cache-control': 'public, max-age=3600' };
      return respond(response, new Reply(200, asset.body, headers));
    }
    await app.answer(message, response, target);
  };

  const server = createServer((message, response) => {
    answer(message, response).catch((error: unknown) => {
      console.error(`${message.method} ${message.url} failed:`, error);
      respond(response, refusal(500, 'INTERNAL_SERVER_ERROR'));
    });
  });
  server.on('upgrade', (message, socket) => app.upgrade(message, socket));

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  url = `http://localhost:${(server.address() as AddressInfo).port}`;
  run = start();

  return {
    url,
    browserStart,
    people: run.world.people.seeded,
    close: () => {
      run.world.hosted.close();
      server.closeAllConnections();
      return new Promise<void>((resolve) => server.close(() => resolve()));
    },
  };
}
