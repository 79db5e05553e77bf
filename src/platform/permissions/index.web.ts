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

export const permissions: Permissions = {
  notification: simulated('notification'),
  storageWrite: simulated('storageWrite'),
  tracking,
  openNotificationSettings: () => {
    simulatedPhone.appState('background');
    const mayNotify = window.confirm('System settings: may Tavio send notifications?');
    simulatedPhone.permission('notification', mayNotify ? 'granted' : 'denied');
    simulatedPhone.appState('active');
  },
};
