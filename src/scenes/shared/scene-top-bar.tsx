import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { PROGRESS_BAR_CONTAINER_HEIGHT } from './scene-layout';

/** Lies over a chapter's scene, with its items at the two ends. */
export const SceneTopBar = ({ children }: { children?: ReactNode }) => <View style={styles.bar}>{children}</View>;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    height: PROGRESS_BAR_CONTAINER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: SCREEN_HEADER_MARGIN,
    paddingHorizontal: spacing.l,
    pointerEvents: 'box-none',
  },
});

/** Keeps white icons readable on any picture. */
export const SCENE_ICON = {
  width: 18,
  height: 18,
  style: {
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.6, // a sun or a moon may stand right behind one
    shadowRadius: 2,
  },
};
