/** A card is 11 wide to 17 high. */
export const widthRatioForVossel = 11 / 17;
export const heightRatioForVossel = 17 / 11;
