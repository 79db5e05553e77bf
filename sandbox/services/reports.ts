import { ApiError } from '../http/errors';
import type { Feature } from '../feature';

interface Report {
  operation: string;
  body: unknown;
}

const isReports = (value: unknown): value is Report[] =>
  Array.isArray(value) && value.every((one: Partial<Report>) => typeof one?.operation === 'string');

/** What the app tells the hosted services without waiting for an answer. */
const reports: Feature = ({ world, routes }) => {
  routes.post('/services/:service/reports', ({ params, body }) => {
    if (!isReports(body.reports)) throw new ApiError(400, 'VALIDATION_ERROR');
    for (const { operation, body: told } of body.reports) {
      world.hosted.record(params.service!, operation, told);
    }
  });
};
export default reports;
