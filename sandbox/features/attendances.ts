import type { Feature } from '../feature';
import { ApiError } from '../http/errors';

/** What new fans have done of their challenges. */
const attendances: Feature = ({ routes }) => {
  const done = new Set<string>();

  routes.post('/bff/v3/attendances/:id/complete', ({ person, params, query }) => {
    const stageName = query.get('stageName');
    if (!stageName) throw new ApiError(400, 'VALIDATION_ERROR');
    const stage = `${person.id}/${params.id}/${stageName}`;
    if (done.has(stage)) throw new ApiError(409, 'BAD_REQUEST');
    done.add(stage);
    return {};
  });
};
export default attendances;
