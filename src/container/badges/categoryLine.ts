/** Where a badge belongs: "Vossel · Aurora02", or its category alone. */
export const categoryLine = ({
  badgeCategory,
  season,
}: {
  badgeCategory?: string | null;
  season?: string;
}) => [badgeCategory, season].filter(Boolean).join(' · ');
