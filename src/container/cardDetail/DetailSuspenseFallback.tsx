/*
 * Shows a back button and a progress bar in place of the card. It draws no backdrop, since
 * DetailScreen keeps one around it, and takes navigation from the hook because it has no props.
 */
import { useNavigation } from '@react-navigation/native';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { ProgressBar } from '@/design-system/components/loading';
import { DetailContent } from './DetailBackdrop';

/** A card's detail on its way. */
export function DetailSuspenseFallback() {
  const navigation = useNavigation();
  return (
    <DetailContent>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ProgressBar />
    </DetailContent>
  );
}
