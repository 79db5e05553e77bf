import { configure } from '@testing-library/react';
import { afterAll } from 'vitest';
import type { ReceivedCall } from '../../sandbox/world/hosted';
import type { Fault } from '../../sandbox/http/faults';
import type { LoggedRequest } from '../../sandbox/http/requestLog';
import { startSandbox } from '../../sandbox/server';
import { controlOf, eventsIn } from './control';

// Answers of a real server take their time when the machine is busy.
configure({ asyncUtilTimeout: 10_000 });

// Import this module first: the app reads its settings when its own modules load.
export const server = await startSandbox({ port: 0, webBuild: '' });
Object.assign(globalThis, { tavio: server.browserStart('') });
afterAll(() => server.close());

export const control = controlOf(server.url);

export const fault = (one: Fault) => control('POST', 'faults', one);
export const endFaults = () => control('DELETE', 'faults');

/** How often the app asked for a path. */
export const countRequests = async (path: string) =>
  (await control<LoggedRequest[]>('GET', 'requests')).filter((one) => one.path === path).length;

const calls = async (after = 0) =>
  (await control<ReceivedCall[]>('GET', 'events')).filter(({ n }) => n > after);

/** To read later only what the services have received since. */
export const countCalls = async () => (await calls()).length;

/** What a hosted service received after that many calls to all of them, oldest first. */
export const received = async (service: string, after = 0) =>
  (await calls(after))
    .filter((call) => call.service === service)
    .map(({ operation, body }) => ({ operation, body }));

/** What the app has logged about its user after that many calls to all services, oldest first. */
export const logged = async (after = 0) => eventsIn(await calls(after));
