import { reportTransitionEnd } from '@corvane/platform/after-transitions';
import { Stack } from 'expo-router';

import { forDevelopers } from './developers-only';

type StackOptions = Parameters<typeof Stack>[0]['screenOptions'];

const bare = { headerShown: false, gestureEnabled: false } as const;

const overlay = {
  ...bare,
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
} as const;

const createGroupLayout = (screenOptions: StackOptions) => () => (
  <Stack screenOptions={screenOptions} screenListeners={{ transitionEnd: reportTransitionEnd }} />
);

export const ScreensGroupLayout = createGroupLayout({ ...bare, animation: 'default' });
export const ProfileGroupLayout = createGroupLayout({ ...bare, animation: 'slide_from_right' });
export const OverlaysGroupLayout = createGroupLayout(overlay);
export const ModalsGroupLayout = createGroupLayout({ ...bare, presentation: 'fullScreenModal', animation: 'default' });
export const AdsGroupLayout = ModalsGroupLayout;
export const NoGestureGroupLayout = createGroupLayout(bare);

// A group whose pages share one entry of the stack above is a stack itself all the same: a mere slot would unmount the
// page that a second one of the group covers, with its props, its state and its listeners.
export const ContentGroupLayout = createGroupLayout(bare);
export const CreationGroupLayout = createGroupLayout(bare);
export const DevGroupLayout = forDevelopers(createGroupLayout(bare));
export const JourneysGroupLayout = createGroupLayout(bare);
export const MiscGroupLayout = createGroupLayout(bare);
export const SocialGroupLayout = createGroupLayout(bare);
export const AlertsGroupLayout = createGroupLayout(overlay);
export const AuthOverlayGroupLayout = createGroupLayout(overlay);
export const OnboardingGroupLayout = createGroupLayout(overlay);
