import { control, server } from '../harness/sandbox';
import { AuthStore, UserAuthState } from '@/core/session';
import { getQueryClient } from '@/data';
import { meQuery } from '@/data/user/useGetMe';

/** Has the app go on as this person, as after a sign-in. */
export async function signIn(email: string): Promise<void> {
  getQueryClient().clear();
  const tavioToken = server.browserStart(email).credentials!.USER_ACCESS_TOKEN!;
  AuthStore.setState({ tavioToken, userState: UserAuthState.USER_DATA_LOADING });
  await getQueryClient().fetchQuery(meQuery);
  AuthStore.setState({ userState: UserAuthState.USER_ONBOARDED });
}

/** What happens to the next purchase in the phone's store, or to those that wait. */
export const store = (next: object) => control('POST', 'billing', next);
