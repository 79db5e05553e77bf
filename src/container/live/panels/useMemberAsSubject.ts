import { useTranslation } from 'react-i18next';
import { addKoreanSubjectParticle } from './addKoreanSubjectParticle';

/** The member's name as the texts about their likes want it. */
export function useMemberAsSubject(memberName = ''): string {
  const { i18n } = useTranslation();
  return i18n.resolvedLanguage === 'ko' ? addKoreanSubjectParticle(memberName) : memberName;
}
