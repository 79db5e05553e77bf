import { firebase } from '@/core/cloudApp';
import { connectCloudAnalytics } from '@/platform/cloudAnalytics';
import type { CloudAnalytics } from '@/platform/cloudAnalytics/contract';

let handle: CloudAnalytics | undefined;

/** What the cloud platform knows of the user. */
export const analytics = () => (handle ??= connectCloudAnalytics(firebase().app.id));
