import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { RichText } from '@/design-system/components/richText';
import { Dialog } from '@/design-system/overlays/dialog';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

function Link() {
  const [isOpened, setIsOpened] = useState(false);
  const link = <Text role="link" onPress={() => setIsOpened(true)} style={styles.link} />;
  return (
    <View>
      <RichText
        i18nKey="SIGN_IN_CODE_DESC"
        values={{ email: 'fan@tavio.test' }}
        tags={{ email: link }}
        style={styles.description}
      />
      <Text style={styles.description}>{isOpened && 'Opened'}</Text>
    </View>
  );
}

function InDialog() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View style={styles.row}>
      <SolidButton text="Open" color="Secondary" size="H44" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <Dialog
          title={<RichText i18nKey="ATTENDANCE_DIALOG_TITLE_COMPLETED" values={{ n: 3 }} />}
          description={
            <RichText i18nKey="VERIFY_TWITTER_POST_SUCCESS_DIALOG_DESC" values={{ n: 50 }} />
          }
          buttonVariant="single"
          onPress={close}
        />
      )}
    </View>
  );
}

export const examples: Example[] = [
  {
    title: 'Strong parts',
    Example: () => (
      <RichText i18nKey="ATTENDANCE_GRID_ONBOARDING_START_TITLE" style={styles.title} />
    ),
  },
  { title: 'A link', Example: Link },
  { title: 'In a dialog', Example: InDialog },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  title: { ...tavioTypography.LargetitleB24, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
  link: { color: tavioColors.Mono300, textDecorationLine: 'underline' },
});
