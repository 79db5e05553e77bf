import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clearServerData } from '@/data';
import { tavioColors } from '../../tokens';
import { AppBar, AppBarVariant } from '../appBar';
import { ErrorOccurredContent } from './ErrorOccurredContent';

interface ErrorOccurredViewProps {
  /** Without it there is no button. */
  onRefresh?: () => void;
  /** Leaves for the first screen of the stack instead of the one before. */
  isNavigateToRootOnBackClick?: boolean;
}

/** A whole page that could not be loaded. Both ways on forget all server data first. */
export function ErrorOccurredView({
  onRefresh,
  isNavigateToRootOnBackClick = false,
}: ErrorOccurredViewProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  const leave = () => {
    clearServerData();
    if (isNavigateToRootOnBackClick) navigation.dispatch(StackActions.popToTop());
    else navigation.goBack();
  };
  const retry = () => {
    clearServerData();
    onRefresh?.();
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={[styles.bar, { top }]}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={leave} />
      </View>
      <ErrorOccurredContent onRefresh={onRefresh && retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tavioColors.Mono900 },
  bar: { position: 'absolute', zIndex: 1, width: '100%' },
});
