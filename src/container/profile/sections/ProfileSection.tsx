import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { Section } from '@/design-system/components/failure';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { RefreshIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface ProfileSectionProps {
  children: ReactNode;
  /** Whenever it changes, a section that failed is tried again. */
  retryOn: unknown;
}

/** One part of a profile. It waits and fails by itself. */
export const ProfileSection = ({ children, retryOn }: ProfileSectionProps) => (
  <Section waiting={<Waiting />} failed={(retry) => <Failed onRetry={retry} />} retryOn={retryOn}>
    {children}
  </Section>
);

const Waiting = () => (
  <SkeletonWrapper direction="left" containerStyle={styles.waiting}>
    <SkeletonItem style={styles.blocks}>
      <SkeletonItem style={styles.heading} />
      <SkeletonItem style={styles.box} />
    </SkeletonItem>
  </SkeletonWrapper>
);

function Failed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={styles.failed}>
      <Text style={styles.text}>{t('SNACKBAR_FAIL')}</Text>
      <TextButton
        text={t('CONTENTS_LOAD_RETRY')}
        color="Secondary"
        size="M14"
        LeftIcon={RefreshIcon}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { overflow: 'hidden', paddingHorizontal: 16 },
  blocks: { gap: 12 },
  heading: { width: 120, height: 24, borderRadius: 8 },
  box: { height: 148, borderRadius: 16 },
  failed: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  text: { ...tavioTypography.BodyR14, textAlign: 'center', color: tavioColors.Mono400 },
});
