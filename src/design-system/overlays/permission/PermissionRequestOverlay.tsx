import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { ValueOf } from '@/utils/constantRecord';
import { ModalButton, SolidButton } from '../../components/buttons';
import { VerticalSpacer } from '../../components/spacers';
import { BalancedText } from '../../components/texts';
import { useIsInFront } from '../../hooks/useIsInFront';
import { FadingLayer } from '../../motion/FadingLayer';
import { tavioColors, tavioTypography } from '../../tokens';
import { OverlayPortal } from '../OverlayPortal';

export const PERMISSION_REQUEST_TYPE = { CAMERA: 'CAMERA', GALLERY: 'GALLERY' } as const;
export type PERMISSION_REQUEST_TYPE = ValueOf<typeof PERMISSION_REQUEST_TYPE>;

interface PermissionRequestOverlayProps {
  type: PERMISSION_REQUEST_TYPE;
  onAllowClick: () => void;
  onCloseClick: () => void;
}

/**
 * Tells that something failed for want of a permission, and offers the way to allow it. While a link leads
 * the user to another page, it waits out of sight for them to come back.
 */
export function PermissionRequestOverlay({
  type,
  onAllowClick,
  onCloseClick,
}: PermissionRequestOverlayProps) {
  const { t } = useTranslation();
  const text = (name: 'TITLE' | 'DESC' | 'ALLOW' | 'CLOSE') =>
    t(`PERMISSION_REQUEST_OVERLAY_TEXT_${type}_${name}`);

  if (!useIsInFront()) return null;
  return (
    <OverlayPortal>
      <FadingLayer role="dialog" aria-modal aria-label={text('TITLE')} style={styles.layer}>
        <BalancedText role="heading" style={styles.title}>
          {text('TITLE')}
        </BalancedText>
        <VerticalSpacer size={16} />
        <BalancedText style={styles.description}>{text('DESC')}</BalancedText>
        <VerticalSpacer size={32} />
        <SolidButton
          size="H44"
          text={text('ALLOW')}
          onPress={() => onAllowClick()}
          containerStyle={styles.allow}
        />
        <VerticalSpacer size={20} />
        <ModalButton
          text={text('CLOSE')}
          color="Secondary"
          onPress={onCloseClick}
          containerStyle={styles.close}
        />
      </FadingLayer>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    backgroundColor: tavioColors.Dim70Black,
  },
  title: { ...tavioTypography.LargetitleSB24, color: tavioColors.Mono200, textAlign: 'center' },
  description: { ...tavioTypography.BodyM14, color: tavioColors.Mono400, textAlign: 'center' },
  allow: { flexGrow: 0, flexBasis: 'auto', width: 164 },
  close: { flexGrow: 0, flexBasis: 'auto' },
});
