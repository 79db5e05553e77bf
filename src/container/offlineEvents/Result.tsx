/*
 * Shows the fan's entry number, name and phone number, or a line saying they are not on the list.
 * With a result there is also a confirm button, which first opens a warning; only the warning's
 * right button sends the confirmation. The button's finished state is read from the result and not
 * set here, so it changes once the application has been read again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { Dialog } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { FormEventApplication } from '@/domain/formEvents';
import type { Id } from '@/navigation/main/params/common';
import { EventHeading } from './EventHeading';
import { useConfirmApplication } from './useConfirmApplication';

interface ResultProps {
  eventId: Id;
  /**
   * Null stands for a fan without an application in the answer. It hides the confirm button and
   * the warning as well as the details.
   */
  result: FormEventApplication | null;
  refetchFormEventResult: () => Promise<unknown>;
}

/** Whether the fan may come. At the entrance the staff press its button on the fan's phone. */
export function Result({ eventId, result, refetchFormEventResult }: ResultProps) {
  // The hook reads the application again after a failed confirmation as well as a successful one.
  // If the server took it but the answer was lost, isAdminConfirmed still comes back true and the
  // button is disabled.
  const { isConfirming, confirm } = useConfirmApplication({ eventId, refetchFormEventResult });
  // This only records that the warning is open. Cancelling sets it back and sends nothing.
  const [isWarning, setIsWarning] = useState(false);

  return (
    <>
      <EventHeading text="참여 신청 결과" />
      <View style={styles.box}>
        {result ? (
          <>
            <Text style={styles.entryNumber}>{`${result.entryNumber}번`}</Text>
            <Text style={styles.name}>{result.name}</Text>
            <Text style={styles.phoneNumber}>{result.phoneNumber}</Text>
          </>
        ) : (
          <Text style={styles.none}>이번 당첨자 명단에 없어요.</Text>
        )}
      </View>
      {result && (
        <View style={styles.confirm}>
          <SolidButton
            size="H44"
            text={result.isAdminConfirmed ? '관리자 확인 완료' : '관리자 확인'}
            disabled={result.isAdminConfirmed}
            onPress={() => setIsWarning(true)}
          />
        </View>
      )}
      {result && isWarning && (
        <Dialog
          buttonVariant="double"
          title="관리자 확인"
          description="관리자 외에 '관리자 확인' 버튼을 누르지 않도록 주의해주세요. '관리자 확인' 버튼을 임의로 누른 경우 공방 참여가 제한될 수 있습니다."
          leftButtonText="취소"
          onLeftButtonPress={() => setIsWarning(false)}
          rightButtonText="관리자 확인"
          onRightButtonPress={() => {
            // Closes the warning before sending, so the loading overlay does not appear together
            // with the dialog. The id is available because the dialog is rendered only when there
            // is a result.
            setIsWarning(false);
            void confirm(result.id);
          }}
        />
      )}
      {isConfirming && <TavioLoading />}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 172,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 8,
    marginHorizontal: 16,
    paddingVertical: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  entryNumber: { ...tavioTypography.LargetitleSB24, color: tavioColors.Violet300 },
  name: { ...tavioTypography.TitleSB20, marginTop: 16, textAlign: 'center' },
  phoneNumber: { ...tavioTypography.TitleM20, marginTop: 4, color: tavioColors.Mono400 },
  none: { ...tavioTypography.BodyM14, color: tavioColors.Mono500 },
  confirm: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16 },
});
