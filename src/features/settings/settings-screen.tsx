import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Platform, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import type { PageName } from '@/foundation/page-names';
import { useOnScrollYAnimated } from '@/foundation/use-on-scroll-y-animated';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { useClosePage } from '@/ui/use-close-page';

import { RoomForKeyboard } from './room-for-keyboard';

type SettingsScreenProps = {
  pageName: PageName;
  title?: string;
  /** At the right end of the top bar. */
  rightComponent?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays in place while the content scrolls. */
  footer?: ReactNode;
  /** 0 for content without a button: a keyboard couldn't scroll it otherwise. */
  tabIndex?: 0;
};

/** The frame of every page around the account: a way back, and content that scrolls and makes way for the keyboard. */
export function SettingsScreen({
  pageName,
  title,
  rightComponent,
  contentStyle,
  children,
  footer,
  tabIndex,
}: SettingsScreenProps) {
  const { closePage } = useClosePage();
  const { scrollY, onScroll } = useOnScrollYAnimated();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScreenTemplate testID={pageName} topbarProps={{ title, rightComponent, scrollY, onClose: closePage }}>
      <AnimatedScrollView
        ref={scrollView}
        tabIndex={tabIndex}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={contentStyle}
      >
        {children}
        {Platform.OS === 'android' && <RoomForKeyboard scrollView={scrollView} />}
      </AnimatedScrollView>
      {footer}
    </ScreenTemplate>
  );
}
