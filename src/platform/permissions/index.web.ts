import { simulatedPhone } from '../phone/simulatedPhone';
import type { Permission, Permissions } from './contract';
import { tracking } from './tracking';

/** Nobody stands between a click and its effect here: a question is answered with yes. */
const simulated = (name: string): Permission => ({
  status: async () => simulatedPhone.permissionAnswer(name) ?? 'denied',
  request: async () => {
    const answer = simulatedPhone.permissionAnswer(name) ?? 'granted';
    simulatedPhone.permission(name, answer);
    return answer;
  },
});

/** The system's settings lie over the app until the user has answered. */
function visitSettings(question: string, ...names: string[]) {
  simulatedPhone.appState('background');
  const answer = window.confirm(`System settings: may Tavio ${question}?`) ? 'granted' : 'denied';
  names.forEach((name) => simulatedPhone.permission(name, answer));
  simulatedPhone.appState('active');
}

export const permissions: Permissions = {
  notification: simulated('notification'),
  storageWrite: simulated('storageWrite'),
  camera: simulated('camera'),
  tracking,
  openNotificationSettings: () => visitSettings('send notifications', 'notification'),
  openAppSettings: () => visitSettings('use the camera and the gallery', 'camera', 'storageWrite'),
};
