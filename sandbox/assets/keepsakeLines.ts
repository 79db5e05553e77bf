// The picture of a badge that a fan saves is 720 wide and has room for two lines. Both are printed on
// sheets of their own, from which a title and the signs of a date are set into the picture.

export const titleLine = { top: 660, height: 72 } as const;
export const dateLine = { top: 748, height: 44, digit: 22, signs: '0123456789.' } as const;
