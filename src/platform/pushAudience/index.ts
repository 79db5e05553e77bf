import { device } from '../device';
import { callService, onServiceEvent } from '../hosted/hostedService';
import { links } from '../links';
import { notifications } from '../notifications';
import { shell } from '../shell';
import type { AudienceMessage, PushAudience } from './contract';

const SERVICE = 'push-audience';
const call = <Answer>(operation: string, body: object = {}) =>
  callService<Answer>(SERVICE, operation, { deviceId: device.deviceId, ...body });

export const pushAudience: PushAudience = {
  init: (options) => call('init', options),
  setExternalId: (externalId) => call('set-external-id', { externalId }),
  removeExternalId: () => call('remove-external-id'),
  addTag: (key, value) => call('add-tag', { key, value }),
  onForegroundMessage: (handler) =>
    onServiceEvent<AudienceMessage>(SERVICE, 'message', (message) => {
      const isShown = shell.appState() === 'active' && handler(message);
      if (isShown) return;
      const { title, body, launchURL } = message;
      notifications.show({ title, body, onPress: () => launchURL && void links.open(launchURL) });
    }),
};
