/*
 * Lists three notices about the offer and puts the general membership information under them. The
 * words come from the translations; the member's name is the one value passed in, for the second
 * notice, and an empty name is handed on as it is.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MembershipInfoContent } from '@/container/membership';
import { Disclaimer } from '@/design-system/components/lists';

/** The small print of the offer, and of every membership. */
export function LiveMembershipPromotionDisclaimer({ memberName }: { memberName: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.notices}>
      <Disclaimer
        content={[
          { text: t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DISCLAIMER_1') },
          {
            text: t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DISCLAIMER_2', {
              member: memberName,
            }),
          },
          { text: t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DISCLAIMER_3') },
        ]}
      />
      <MembershipInfoContent />
    </View>
  );
}

const styles = StyleSheet.create({ notices: { gap: 20 } });
