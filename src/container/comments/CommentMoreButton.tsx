import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { tavioColors } from '@/design-system/tokens';

interface CommentMoreButtonProps {
  /** The fan's own comment can be deleted, others can be reported. */
  isMine: boolean;
  /** Called when the fan has chosen that, before they have confirmed it. */
  onChoose: () => void;
}

/** Opens a sheet with what the fan can do about a comment. */
export function CommentMoreButton({ isMine, onChoose }: CommentMoreButtonProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <Pressable
        role="button"
        aria-label={t('SHOW_MORE')}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        <Image
          source={assets.ICON_MORE}
          tintColor={tavioColors.Mono500}
          alt=""
          style={styles.more}
        />
      </Pressable>
      {/* A list has many rows, and a closed sheet would still listen to the keyboard. */}
      {isOpen && (
        <BottomSheet isVisible close={close}>
          <View style={styles.choice}>
            <SolidButton
              color="Secondary"
              text={t(isMine ? 'MIMORA_FEED_MORE_BUTTON_DELETE' : 'MIMORA_FEED_MORE_BUTTON_REPORT')}
              leftIcon={() => (
                <Image
                  source={isMine ? assets.ICON_DELETE : assets.ICON_REPORT}
                  tintColor={tavioColors.Mono200}
                  alt=""
                  style={styles.icon}
                />
              )}
              containerStyle={styles.choiceButton}
              onPress={() => {
                close();
                onChoose();
              }}
            />
          </View>
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  more: { width: 20, height: 20 },
  choice: { flexDirection: 'row' },
  choiceButton: { flexDirection: 'row', gap: 8 },
  icon: { width: 24, height: 24 },
});
