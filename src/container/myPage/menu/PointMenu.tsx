/*
 * Shows the point section with its single entry, the post verification, when the remote switch
 * allows it. The press is handled by the caller.
 */
import { useTranslation } from 'react-i18next';
import { MenuSection } from './MenuSection';
import { MyPageRowButton } from './MyPageRowButton';
import { usePointMenuVisibility } from './usePointMenuVisibility';

/** Ways to earn points, as far as they are open to fans. */
export function PointMenu({ onPressPostVerification }: { onPressPostVerification: () => void }) {
  const { t } = useTranslation();
  const { isPointMenuVisible } = usePointMenuVisibility();
  // Returning null here drops the heading along with the row, so no empty section is left behind.
  if (!isPointMenuVisible) return null;
  return (
    <MenuSection title={t('MY_PAGE_CATEGORY_POINT')}>
      <MyPageRowButton
        title={t('MY_PAGE_TWITTER_POST_VERIFICATION')}
        onPress={onPressPostVerification}
      />
    </MenuSection>
  );
}
