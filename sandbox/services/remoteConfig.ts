import { FIRST_ORDER, newsPicture } from '../assets/newsPictures';
import { ApiError } from '../http/errors';
import type { Feature } from '../feature';
import { artists } from '../world/artists';

const SERVICE = 'remote-config';

const startValues = (url: string): Record<string, string> => ({
  minimum_version_android: '2.17.0',
  deployed_version: '2.17.0',
  shop_maintenance_state: 'false',
  my_page_point_menu_visibility: 'true',
  main_first_purchase_bottomsheet_img_vellora: url + newsPicture(FIRST_ORDER),
  collect_melodex_banner_vellora: 'https://example.com/vellora/albums',
  ...Object.fromEntries(
    artists.flatMap(({ id }, at) => [
      [`spin_enabled_${id}`, 'true'],
      [`shop_new_product_${id}`, String(at === 0)],
      [`create_mimora_agreement_${id}`, 'false'],
    ]),
  ),
});

const remoteConfig: Feature = ({ world, routes, url }) => {
  const values = startValues(url);

  routes.post(`/services/${SERVICE}/fetch`, () => ({ values }));

  /** Takes `{ key: value }`, where null removes the key, and tells the running app. */
  routes.post('/sandbox/remote-config', ({ body }) => {
    for (const [key, value] of Object.entries(body)) {
      if (value === null) delete values[key];
      else if (typeof value === 'object') throw new ApiError(400, 'VALIDATION_ERROR');
      else values[key] = String(value);
    }
    world.hosted.send(SERVICE, 'updated', { updatedKeys: Object.keys(body) });
    return values;
  });
};
export default remoteConfig;
