/** A member's name, written in Latin letters, as the subject of a Korean sentence. */
export const addKoreanSubjectParticle = (name: string): string =>
  name + (/[aeiouyh]$/i.test(name) ? '가' : '이가');
