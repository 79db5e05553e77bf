import { ApiError } from './http/errors';
import type { Fault, Faults } from './http/faults';
import type { RequestLog } from './http/requestLog';
import type { Router } from './http/router';
import type { World } from './world';

interface Controls {
  world: World;
  faults: Faults;
  log: RequestLog;
  settings: () => unknown;
  reset: () => void;
}

/** What people and tests may do to the sandbox itself, under `/sandbox/`. */
export function addControls(
  routes: Router,
  { world, faults, log, settings, reset }: Controls,
): void {
  routes.post('/sandbox/reset', () => reset());
  // For a phone build that is to run against this sandbox.
  routes.get('/sandbox/settings', settings);

  routes.get('/sandbox/requests', ({ query }) => log.since(Number(query.get('since') ?? 0)));
  routes.post('/sandbox/faults', ({ body }) => {
    if (typeof body.path !== 'string') throw new ApiError(400, 'VALIDATION_ERROR');
    faults.add(body as unknown as Fault);
  });
  routes.delete('/sandbox/faults', () => faults.clear());

  routes.get('/sandbox/events', () => world.hosted.received);

  routes.post('/sandbox/clock', ({ body }) => {
    if (typeof body.advanceMs === 'number') world.clock.advance(body.advanceMs);
    else if (typeof body.now === 'string') world.clock.moveTo(Date.parse(body.now));
    else throw new ApiError(400, 'VALIDATION_ERROR');
    return { now: world.clock.iso() };
  });
  routes.post('/sandbox/tokens/expire', ({ body }) => world.sessions.expire(body.refresh === true));
}
