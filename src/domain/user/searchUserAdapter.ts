import { mapWhole } from '../wholeRecords';
import type { Me } from './Me';
import { toProfileImages } from './profileImages';
import type { SearchUserRes } from './records';

export interface SearchUserResult extends Omit<SearchUserRes, 'results'> {
  results: Me[];
}

/** Gives other users the shape of the signed-in one. What a search does not tell stays empty. */
export const searchUserAdapter = ({ data }: { data: SearchUserRes }): SearchUserResult => ({
  nextStartAfter: data.nextStartAfter,
  hasNext: data.hasNext,
  results: mapWhole(data.results, ({ id, nickname, address, profileImageUrl, userProfiles }) => ({
    id,
    nickname,
    address,
    profileImageUrl: profileImageUrl ?? '',
    profile: toProfileImages(userProfiles),
    guid: '',
    birth: '',
    createdAt: new Date(),
    followingArtists: [],
    isEligibleForWelcomeVossel: false,
    hasAgreedToAbs: false,
    wasAbsLinked: false,
  })),
});
