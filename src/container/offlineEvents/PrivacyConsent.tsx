/*
 * Shows the required consent as a check circle with its text, and a chevron that unfolds the full
 * privacy notice. Whether consent is given belongs to the parent, which needs it to enable its
 * submit button. Whether the notice is unfolded matters only here and stays local, so reading it
 * neither gives nor withdraws consent.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckCircle } from '@/design-system/components/controls';
import { ChevronDownIcon, ChevronUpIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';

/**
 * Used both as the visible text and as the label of the check circle, so screen readers announce
 * the same wording that is shown.
 */
const CONSENT = '[필수] 개인정보 수집 및 이용에 동의합니다.';

/**
 * The line breaks inside the template are part of the text and appear on screen, so indenting
 * these lines would show up in the notice. The artist's title goes into the line that states the
 * purpose.
 */
const privacyNotice = (artistTitle: string) => `개인정보 및 고유식별정보 수집·이용에 관한 안내
· (제공받는 자) 주식회사 Welmora
· (수집·이용 목적) ${artistTitle} 방송 및 이벤트 참여 본인 확인 절차 위해 수집/이용
· (수집 항목) 성함, 생년월일, 전화번호, TAVIO 이메일
· (보유·이용기간) 6개월

'개인정보보호법' 제15조 법규에 의거하여 주식회사 Welmora는 고객님의 개인정보 수집 및 활용에 대해 동의를 받고 있습니다.
개인정보 제공자가 동의한 내용 외의 다른 목적으로 활용하지 않으며, 제공된 개인정보의 이용을 거부하고자 할 때에는 개인정보 관리책임자를 통해 열람, 정정 혹은 삭제를 요구할 수 있습니다.`;

interface PrivacyConsentProps {
  isGiven: boolean;
  onToggle: () => void;
}

/** The consent without which nobody can apply, and what exactly it is for. */
export function PrivacyConsent({ isGiven, onToggle }: PrivacyConsentProps) {
  // With no artist selected the title becomes '', which keeps the word undefined out of the
  // notice.
  const artistTitle = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.title ?? '');
  const [isExpanded, setIsExpanded] = useState(false);
  // The name needs its capital letter, since JSX takes a lower-case tag for a built-in element.
  const Chevron = isExpanded ? ChevronUpIcon : ChevronDownIcon;

  return (
    <>
      <View style={styles.row}>
        <CheckCircle
          isChecked={isGiven}
          width={24}
          height={24}
          aria-label={CONSENT}
          onPress={onToggle}
          containerStyle={styles.check}
        />
        <Text style={styles.consent}>{CONSENT}</Text>
        <Pressable
          role="button"
          aria-label="개인정보 수집·이용 안내"
          aria-expanded={isExpanded}
          hitSlop={10}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Chevron color={tavioColors.Mono500} />
        </Pressable>
      </View>
      {isExpanded && <Text style={styles.notice}>{privacyNotice(artistTitle)}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8, paddingRight: 16 },
  check: { width: 40, height: 40 },
  consent: { ...tavioTypography.BodyR14, flex: 1, color: tavioColors.Mono300 },
  notice: { ...tavioTypography.CaptionR12, marginHorizontal: 20, color: tavioColors.Mono500 },
});
