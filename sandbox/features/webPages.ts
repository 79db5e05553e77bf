import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { activityPage } from '../pages/activity';
import { framesOf } from '../pages/topLoader/frames';
import { ornamentsOf } from '../pages/topLoader/ornaments';
import { topLoaderPage } from '../pages/topLoader';
import { requireArtist } from '../world/artists';

const here = dirname(fileURLToPath(import.meta.url));

const types = {
  css: 'text/css; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  woff2: 'font/woff2',
};

const html = (body: string) => new Reply(200, body, { 'content-type': 'text/html; charset=utf-8' });

function fileIn(folder: string, name = ''): Reply {
  const [, ending] = /^[\w-]+\.(css|js|woff2)$/.exec(name) ?? [];
  const file = join(here, folder, name);
  if (!ending || !existsSync(file)) throw new ApiError(404, 'NOT_FOUND');
  return new Reply(200, readFileSync(file), {
    'content-type': types[ending as keyof typeof types],
  });
}

/** The maker's own web site, whose pages the app shows and talks with. */
const webPages: Feature = ({ routes }) => {
  routes.get('/web/fonts/:file', ({ params }) =>
    fileIn('../../src/design-system/fonts/web', params.file),
  );
  routes.get('/web/pages/:folder/:file', ({ params: { folder = '', file } }) => {
    if (!/^\w+$/.test(folder)) throw new ApiError(404, 'NOT_FOUND');
    return fileIn(`../pages/${folder}`, file);
  });
  routes.get('/web/vossel/toploader', (request) => html(topLoaderPage(request)));
  routes.get('/web/activity/:page', (request) => {
    const page = activityPage(request.params.page ?? '', request);
    if (!page) throw new ApiError(404, 'NOT_FOUND');
    return html(page);
  });

  const addresses = (drawings: [id: string, drawing: string][]) =>
    drawings.map(([id, drawing]) => ({
      id,
      imageUrl: `data:image/svg+xml,${encodeURIComponent(drawing)}`,
    }));
  routes.get('/bff/v3/artists/:id/top-loader-frames', ({ params }) =>
    addresses(framesOf(requireArtist(params.id))),
  );
  routes.get('/bff/v3/artists/:id/top-loader-parts', ({ params }) =>
    addresses(ornamentsOf(requireArtist(params.id))),
  );
};
export default webPages;
