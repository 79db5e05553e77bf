import type { Vossel } from './records';

/** A printed card that the user has just claimed. */
export interface ClaimTargetVosselDto extends Omit<Vossel, 'tokenId' | 'vunoAmount'> {
  tokenId: string;
  vunoAmount?: number;
}

export const claimTargetVosselDtoToVossel = (dto: ClaimTargetVosselDto): Vossel => ({
  ...dto,
  tokenId: Number(dto.tokenId),
  // A card never comes without.
  vunoAmount: dto.vunoAmount ?? 1,
});
