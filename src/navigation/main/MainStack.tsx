import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { ArtistOfPage } from '@/data';
import { lazyScreens, UpperPage } from '../lazyScreens';
import BottomTabNavigator from '../tabs/BottomTabNavigator';
import { mainRoutes } from './mainRoutes';
import { useArtistOfPage } from './useArtistOfPage';

const Stack = createNativeStackNavigator();

interface PageLayoutProps {
  children: ReactElement;
  /** The path is that of the link by which the page was last opened. */
  route: { path?: string };
}

/** Another link to the page that is already open starts it anew, with nothing left of the first one. */
const pageLayout = ({ children, route }: PageLayoutProps) => (
  <UpperPage key={route.path}>{children}</UpperPage>
);

/** Around the page itself, which may still wait for its answers when a link leads the fan away. */
function ArtistPage({ children }: { children: ReactElement }) {
  return <ArtistOfPage value={useArtistOfPage()}>{children}</ArtistOfPage>;
}
const artistPageLayout = (page: PageLayoutProps) => (
  <ArtistPage key={page.route.path}>{pageLayout(page)}</ArtistPage>
);

/** The pages of a signed-in user: the bottom tabs, and everything that opens above them. */
export function MainStack() {
  return (
    <Stack.Navigator initialRouteName="BottomTabNavigator" {...lazyScreens}>
      <Stack.Screen name="BottomTabNavigator" component={BottomTabNavigator} />
      {Object.entries(mainRoutes).map(
        ([name, { screen, options, initialParams, mayChangeArtist }]) => (
          <Stack.Screen
            key={name}
            name={name}
            // The table has checked each screen against the parameters of its own route.
            component={screen as ComponentType<object>}
            options={options}
            initialParams={initialParams}
            layout={mayChangeArtist ? pageLayout : artistPageLayout}
          />
        ),
      )}
    </Stack.Navigator>
  );
}
