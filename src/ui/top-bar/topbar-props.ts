import type { ReactNode } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

import type { DrawingProps } from '@/artwork/create-drawing';
import { ROOT_HEADER_HEIGHT, SCREEN_HEADER_MARGIN_WITH_PADDING } from '@/foundation/constants';

export type TopbarType =
  'separator' | 'background' | 'separator-centered' | 'background-straight' | 'separator-fade-in';

/** How a page describes its top bar. Entries that name a type are read by that type only. */
export type TopbarProps = {
  type?: TopbarType;
  /** Run by the left button. */
  onClose?: () => void;
  title?: string;
  titleComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** The page's scroll offset, which moves the bar. Keep the same value for the page's life. */
  scrollY?: Animated.Value;
  /** Takes the place of the left button's icon. */
  leftIcon?: ReactNode;
  leftIconProps?: Pick<DrawingProps, 'fill' | 'width' | 'height' | 'style'>;
  disableLeftIcon?: boolean;
  /** Of "separator" and "separator-fade-in". */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the row that holds the title, in "separator" and "separator-fade-in". */
  titleStyle?: StyleProp<ViewStyle>;
  /** Under the row, in "separator" and "background". */
  bottomComponent?: ReactNode;
  /** Of the line in "separator" and "separator-fade-in". */
  separatorStyle?: StyleProp<ViewStyle>;
  /** The scrolled distance over which "background" appears. */
  topBarHeight?: number;
  /** "background" then fades without sliding. */
  disableTranslateAnimation?: boolean;
  /** The scrolled distance over which "background-straight" and "separator-centered" appear. */
  headerHeight?: number;
  /** Of the sliding layer of "background-straight". */
  contentStyle?: StyleProp<ViewStyle>;
  /** The scrolled distance over which title and line of "separator-fade-in" appear. */
  animationRange?: number;
  /** The same for its background. */
  backgroundAnimationRange?: number;
  animatedBackgroundContainerStyle?: StyleProp<ViewStyle>;
  /** Draws the line of "separator-fade-in". */
  enableSeparator?: boolean;
};

/** What a variant draws: the left button has become an element. */
export type TopbarVariantProps = Omit<TopbarProps, 'type' | 'onClose' | 'leftIconProps' | 'disableLeftIcon'>;

/** Of every variant. Pages under a floating bar pad their content by it. */
export const GENERIC_FADE_IN_TOPBAR_HEIGHT = ROOT_HEADER_HEIGHT + SCREEN_HEADER_MARGIN_WITH_PADDING;

/** From the top of the bar to its buttons and its title. */
export const TOPBAR_CONTENT_MARGIN = SCREEN_HEADER_MARGIN_WITH_PADDING + 12;

/** Under a title, so that it stands level with the buttons, which are 32 high. */
export const TOPBAR_TITLE_BOTTOM_MARGIN = GENERIC_FADE_IN_TOPBAR_HEIGHT - TOPBAR_CONTENT_MARGIN - 32;
