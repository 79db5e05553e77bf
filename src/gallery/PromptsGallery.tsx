import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModalButton, SolidButton } from '@/design-system/components/buttons';
import { SaveIcon } from '@/design-system/icons';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import {
  PERMISSION_REQUEST_TYPE,
  PermissionRequestOverlay,
  RequestPermissionScreen,
} from '@/design-system/overlays/permission';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

function Camera() {
  const [answer, setAnswer] = useState('');
  return (
    <View style={styles.camera}>
      <Text style={tavioTypography.BodyM14}>{answer}</Text>
      {!answer && (
        <RequestPermissionScreen
          titleTextKey="QR_CAMERA_TITLE"
          subtitleTextKey="QR_CAMERA_DESC"
          allowTextKey="QR_CAMERA_CTA"
          closeTextKey="QR_CAMERA_BTN_NO"
          onPressAllow={() => setAnswer('Allowed')}
          onPressClose={() => setAnswer('Left')}
        />
      )}
    </View>
  );
}

function Gallery() {
  const [isShown, setIsShown] = useState(false);
  const hide = () => setIsShown(false);
  return (
    <View style={styles.row}>
      <SolidButton text="Open" color="Secondary" size="H44" onPress={() => setIsShown(true)} />
      {isShown && (
        <PermissionRequestOverlay
          type={PERMISSION_REQUEST_TYPE.GALLERY}
          onAllowClick={hide}
          onCloseClick={hide}
        />
      )}
    </View>
  );
}

function CheckedDialog() {
  const [isOpen, setIsOpen] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  return (
    <View style={styles.row}>
      <SolidButton text="Open" color="Secondary" size="H44" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <Dialog
          title="Put this card into the Grid?"
          description="It stays there until the Grid is complete."
          buttonVariant="double"
          onLeftButtonPress={() => setIsOpen(false)}
          onRightButtonPress={() => setIsOpen(false)}
        >
          <DialogCheckButton
            isChecked={isChecked}
            onCheckClick={() => setIsChecked((before) => !before)}
          />
        </Dialog>
      )}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Screen that needs a permission', Example: Camera },
  { title: 'Save without a permission', Example: Gallery },
  { title: 'Dialog with a check row', Example: CheckedDialog },
  {
    title: 'Modal buttons',
    Example: () => (
      <View style={styles.row}>
        <ModalButton text="Primary" />
        <ModalButton text="Secondary" color="Secondary" />
        <ModalButton
          text="Link"
          color="Link"
          leftIcon={() => <SaveIcon width={16} color={tavioColors.Mono500} />}
        />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  camera: { height: 420, backgroundColor: tavioColors.Mono800 },
});
