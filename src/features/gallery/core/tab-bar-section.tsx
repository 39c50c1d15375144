import {
  CoreFloatingTabBar,
  CoreFloatingTabBarIcon,
  CoreFloatingTabBarItem,
  CoreFloatingTabBarLabel,
  useSemanticColors,
} from '@corvane/core-components';
import type { BottomTabBarProps, BottomTabNavigationOptions, BottomTabNavigationProp } from 'expo-router/js-tabs';
import { type ParamListBase, SafeAreaProviderCompat, useNavigation, useRoute } from 'expo-router/react-navigation';
import House from 'lucide-react-native/icons/house';
import MapIcon from 'lucide-react-native/icons/map';
import User from 'lucide-react-native/icons/user';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GallerySection } from '../gallery-section';

const TABS = [
  { key: 'home', name: 'Home', icon: House },
  { key: 'paths', name: 'Paths', icon: MapIcon },
  { key: 'profile', name: 'Profile', icon: User },
];
const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

export const TabBarSection = () => (
  <GallerySection title="Core tab bars">
    <SampleBar />
    <SampleBar enableMovingActiveIndicator={false} showGradient gradientHeight={24} gradientToColor="#337FBA" />
  </GallerySection>
);

/** What a tab navigator hands its bar, without pages behind the tabs. */
function SampleBar(look: Omit<ComponentProps<typeof CoreFloatingTabBar>, keyof BottomTabBarProps>) {
  const { surface, text } = useSemanticColors();
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const route = useRoute();
  const [index, setIndex] = useState(0);

  const optionsOf = ({ name, icon }: (typeof TABS)[number]): BottomTabNavigationOptions => ({
    tabBarButton: (props) => <CoreFloatingTabBarItem {...props} activeBackgroundColor={surface.underground} />,
    tabBarIcon: (props) => <CoreFloatingTabBarIcon {...props} icon={icon} />,
    tabBarLabel: ({ color }) => <CoreFloatingTabBarLabel color={color}>{name}</CoreFloatingTabBarLabel>,
    tabBarActiveTintColor: text.primary,
    tabBarInactiveTintColor: text.secondary,
    tabBarActiveBackgroundColor: surface.underground,
    tabBarStyle: { height: 64, borderTopWidth: 0, borderRadius: 40, backgroundColor: surface.top },
  });
  const descriptors = Object.fromEntries(
    TABS.map((tab) => [tab.key, { navigation, route, options: optionsOf(tab), render: () => <View /> }]),
  );

  return (
    <SafeAreaProviderCompat style={styles.frame}>
      <CoreFloatingTabBar
        {...look}
        state={{ index, routes: TABS }}
        descriptors={descriptors}
        emitter={{ emit: (event) => ({ ...event, defaultPrevented: false, preventDefault() {} }) }}
        navigateToTab={(key) => setIndex(TABS.findIndex((tab) => tab.key === key))}
        insets={noInsets}
      />
    </SafeAreaProviderCompat>
  );
}

const styles = StyleSheet.create({ frame: { flex: 0, flexBasis: 'auto', paddingTop: 24 } });
