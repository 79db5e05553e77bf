/*
 * Holds the answers about one photo in local state, next to the lists they are chosen from. The
 * sources come from the tags query and the members from the artist's details, while the texts and
 * ids for the form are worked out again on each render. Picking a source or a type also logs it.
 */
import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetArtistDetails } from '@/data/artist/useGetArtistDetails';
import type { ArtistMembers } from '@/domain/artist';
import type { MimoraTag } from '@/domain/photoFeed';
import { useArtistStore } from '@/stores';
import { membersText } from '../../filters/membersText';
import { memberIdsOf } from '../../filters/useMimoraArtistFilter';
import type { TypeLog } from '../missionLog';
import { typeKeyOf, type MimoraSource } from './mimoraTags';
import { useGetMimoraTag } from './useGetMimoraTag';

/** What the fan says about a photo: who is in it, where it comes from, and what it is. */
export function usePhotoTags(typeLog: TypeLog) {
  const { tags: sources } = useGetMimoraTag();
  const { artistList } = useGetArtistDetails();
  const [members, selectMembers] = useState<ArtistMembers[]>([]);
  const artistTitle = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.title ?? '');
  const [source, setSource] = useState<MimoraSource>();
  const [type, setType] = useState<MimoraTag>();

  // The number of all members goes along with the chosen ones, so the text can depend on both.
  return {
    artistList,
    sources,
    members,
    memberIds: memberIdsOf(members),
    membersText: membersText(members, artistList.length, artistTitle),
    source,
    type,
    selectMembers,
    selectSource: (selected: MimoraSource) => {
      // A type belongs to the source it was listed under, so choosing a source clears the type,
      // even if it is the same source again. The form can't be posted until a type is chosen anew.
      setSource(selected);
      setType(undefined);
      const properties = { source: selected.tag.aliasKey, ...typeLog };
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_SOURCE_CTA, properties);
    },
    selectType: (selected: MimoraTag) => {
      setType(selected);
      const properties = { source: typeKeyOf(selected, source), ...typeLog };
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TYPE_CTA, properties);
    },
  };
}

export type PhotoTags = ReturnType<typeof usePhotoTags>;
