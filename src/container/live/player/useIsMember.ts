import { useSuspenseQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useCurrentArtistId } from '@/data';
import { mySubscriptionQuery } from '@/data/memberships';
import { isMember } from '@/domain/memberships/subscriptionList';

/**
 * Whether the fan is a member of the artist whose broadcast they opened: a link that is opened above the viewer
 * may select another one.
 */
export function useIsMember(): boolean {
  const current = useCurrentArtistId();
  const [artistId] = useState(current);
  return isMember(useSuspenseQuery(mySubscriptionQuery(artistId)).data);
}
