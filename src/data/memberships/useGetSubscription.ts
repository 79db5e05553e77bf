import { useArtistSuspenseQuery } from '../artistQueries';
import { mySubscriptionOptions } from './queries';

/** The user's membership of the selected artist. */
export const useGetSubscription = () => useArtistSuspenseQuery(mySubscriptionOptions);
