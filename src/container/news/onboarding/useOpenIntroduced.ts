/*
 * Gives a function that reads the stored answer for a feature and then opens either the feature or
 * its introduction. The answer is read at each call, so one given a moment ago counts at once.
 */
import { CommonActions, useNavigation, type NavigationProp } from '@react-navigation/native';
import { ASYNC_STORAGE_BOOLEAN, getLocalAsyncStorageData } from '@/core/storage';
import type { MainStackParamList } from '@/navigation/main/params';
import { onboardings } from './onboardings';

type Params = MainStackParamList['SingleViewOnboardingScreen'];

/** Opens a feature, by way of its introduction until the fan has asked not to see that again. */
export function useOpenIntroduced() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  return async (key: Params['key'], navigationParams?: Params['navigationParams']) => {
    const { showKey, target } = onboardings[key];
    const isIntroduced = await getLocalAsyncStorageData(showKey);
    // Only a stored FALSE skips the introduction. A fan who has never answered has nothing stored
    // and sees it.
    if (isIntroduced === ASYNC_STORAGE_BOOLEAN.FALSE) {
      navigation.dispatch(CommonActions.navigate(target, navigationParams));
    } else {
      const params = navigationParams ? { key, navigationParams } : { key };
      navigation.navigate('SingleViewOnboardingScreen', params);
    }
  };
}
