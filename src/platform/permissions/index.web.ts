import { simulatedPhone } from '../phone/simulatedPhone';
import { showAlert } from '../shell/systemAlert';
import type { Permission, Permissions } from './contract';

/** Nobody stands between a click and its effect here: a question is answered with yes. */
const simulated = (name: string): Permission => ({
  status: async () => simulatedPhone.permissionAnswer(name) ?? 'denied',
  request: async () => {
    const answer = simulatedPhone.permissionAnswer(name) ?? 'granted';
    simulatedPhone.permission(name, answer);
    return answer;
  },
});

const tracking: Permission = {
  status: async () => 'unavailable',
  request: async () => 'unavailable',
};

export const permissions: Permissions = {
  notification: simulated('notification'),
  storageWrite: simulated('storageWrite'),
  tracking,
  openNotificationSettings: () => {
    const isGranted = simulatedPhone.permissionAnswer('notification') === 'granted';
    simulatedPhone.appState('background');
    showAlert({
      title: 'Notifications',
      message: isGranted ? 'Tavio may send notifications.' : 'Tavio may not send notifications.',
      button: isGranted ? 'Block' : 'Allow',
      onPress: () => {
        simulatedPhone.permission('notification', isGranted ? 'denied' : 'granted');
        simulatedPhone.appState('active');
      },
    });
  },
};
