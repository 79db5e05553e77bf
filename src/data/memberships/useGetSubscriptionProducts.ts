import { useArtistSuspenseQuery } from '../artistQueries';
import { subscriptionProductsOptions } from './queries';

/** All plans of the selected artist. */
export const useGetSubscriptionProducts = () => useArtistSuspenseQuery(subscriptionProductsOptions);
