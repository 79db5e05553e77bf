import { useEffect, useEffectEvent, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { BalancedText } from '../../components/texts';
import { CloseIcon } from '../../icons';
import { size } from '../../theme';
import { tavioColors, tavioTypography } from '../../tokens';
import { OverlayPortal } from '../OverlayPortal';
import { BackDropWrapper } from './BackDropWrapper';
import { DoubleButtons, SingleButton } from './DialogButtons';
import type { DialogProps } from './dialogProps';

/**
 * A card in the middle of the dimmed screen. It never closes itself: touches beside it and the back key
 * do nothing, so whoever shows it hides it from its buttons.
 */
export function Dialog(props: DialogProps) {
  return (
    <OverlayPortal>
      <BackDropWrapper>
        <DialogCard {...props} />
      </BackDropWrapper>
    </OverlayPortal>
  );
}

function DialogCard(props: DialogProps) {
  const { title, description, onView, onCloseButtonPress } = props;
  const { t } = useTranslation();
  const label = useId();

  const onFirstDrawn = useEffectEvent(() => onView?.());
  useEffect(() => onFirstDrawn(), []);

  return (
    <View
      style={[
        styles.container,
        {
          maxWidth: props.containerMaxWidth ?? size.TAVIO_MAX_WIDTH,
          paddingHorizontal: onCloseButtonPress ? 16 : 40,
        },
        props.containerStyle,
      ]}
    >
      <View
        role="dialog"
        aria-modal
        aria-labelledby={label}
        style={[styles.card, props.contentWrapperStyle]}
      >
        {(title || description) && (
          <View style={styles.texts}>
            {title ? (
              <BalancedText
                id={label}
                role="heading"
                style={[styles.title, onCloseButtonPress && styles.titleBesideCross]}
              >
                {title}
              </BalancedText>
            ) : null}
            {description ? (
              <BalancedText id={title ? undefined : label} style={styles.description}>
                {description}
              </BalancedText>
            ) : null}
          </View>
        )}
        {props.children}
        {props.buttonVariant === 'single' && <SingleButton {...props} />}
        {props.buttonVariant === 'double' && <DoubleButtons {...props} />}
        {onCloseButtonPress && (
          <Pressable
            role="button"
            aria-label={t('CLOSE')}
            hitSlop={6}
            onPress={() => onCloseButtonPress()}
            style={styles.cross}
          >
            <CloseIcon color={tavioColors.Mono500} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', alignSelf: 'center', justifyContent: 'center' },
  card: {
    width: '100%',
    overflow: 'hidden',
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono750,
  },
  texts: { alignItems: 'center', gap: 12, margin: 8 },
  title: {
    ...tavioTypography.TitleSB20,
    width: '100%',
    color: tavioColors.Mono200,
    textAlign: 'center',
  },
  titleBesideCross: { paddingTop: 8, paddingHorizontal: 16 },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  cross: { position: 'absolute', top: 12, right: 12, padding: 4 },
});
