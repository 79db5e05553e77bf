import { useNavigation } from '@react-navigation/native';
import { AppBar, AppBarVariant } from '../appBar';
import { LinearLoading } from './LinearLoading';

/** A page that is still empty, and can be left. */
export function LoadingPage() {
  const navigation = useNavigation();
  return (
    <LinearLoading>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
    </LinearLoading>
  );
}
