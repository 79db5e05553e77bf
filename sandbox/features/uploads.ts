import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';

/** Shows what people have uploaded. */
const uploads: Feature = ({ world, routes }) => {
  routes.get('/uploads/:number', ({ params }) => {
    const file = world.uploads.get(Number(params.number));
    if (!file) throw new ApiError(404, 'NOT_FOUND');
    return new Reply(200, file.content, { 'content-type': file.type });
  });
};
export default uploads;
