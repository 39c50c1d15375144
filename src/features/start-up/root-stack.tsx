import { reportTransitionEnd } from '@corvane/platform/after-transitions';
import { Stack, useNavigationContainerRef } from 'expo-router';
import { type ComponentProps, useEffect } from 'react';
import { Platform } from 'react-native';

import { setNavigationContainer } from '@/navigation/reset-to-root';

import { useStartElsewhere } from './use-start-elsewhere';

type ScreenOptions = NonNullable<ComponentProps<typeof Stack.Screen>['options']>;

/**
 * The top groups of pages; what lies in each and how it is presented further down, its own layout says. They stand in
 * the router's own order (by length of their names): any other makes it build the whole stack twice at the start.
 */
export function RootStack() {
  const navigation = useNavigationContainerRef();
  useEffect(() => setNavigationContainer(navigation), [navigation]);

  return (
    <>
      <Stack
        screenOptions={{ headerShown: false, gestureEnabled: false }}
        screenListeners={{ transitionEnd: reportTransitionEnd }}
      >
        <Stack.Screen name="index" />
        <Stack.Screen name="(ads)" options={{ presentation: 'fullScreenModal' }} />
        <Stack.Screen name="(modals)" options={{ presentation: 'fullScreenModal' }} />
        <Stack.Screen name="(screens)" options={presentAboveOthers} />
        <Stack.Screen
          name="(overlays)"
          options={{
            presentation: 'transparentModal',
            animation: 'fade',
            contentStyle: { backgroundColor: 'transparent' },
          }}
        />
        <Stack.Screen name="(no-gesture)" options={presentAboveOthers} />
      </Stack>
      <StartElsewhere />
    </>
  );
}

const MODAL_GROUPS = ['(ads)', '(modals)', '(overlays)'];

/** iPhones would show an ordinary page above a modal one, such as a story, as a sheet. */
const presentAboveOthers: ScreenOptions = ({ route, navigation }) => {
  if (Platform.OS === 'web') return {}; // a browser draws both alike
  const groups: { key: string; name: string }[] = navigation.getState().routes;
  const place = groups.findIndex(({ key }) => key === route.key);
  const below = place === -1 ? groups : groups.slice(0, place); // one that is just opening isn't among them yet
  return below.some(({ name }) => MODAL_GROUPS.includes(name)) ? { presentation: 'fullScreenModal' } : {};
};

/** Follows the address, and would take the whole stack along at every page. */
function StartElsewhere() {
  useStartElsewhere();
  return null;
}
