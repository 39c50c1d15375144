import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, SlideInDown } from 'react-native-reanimated';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { commonColor } from '@/theme/common-color';
import { Dialog } from '@/ui/dialog';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useBackHandler } from '@/ui/use-back-handler';

import { BOUNCE_HEIGHT } from './use-bounce-animation';

type PathSheetProps = Pick<BottomSheetProps, 'snapPoints' | 'footerComponent'> & {
  ref?: Ref<BottomSheet>;
  backgroundColor: string;
  /** Moves the sheet within its page. */
  layerStyle?: ComponentProps<typeof Animated.View>['style'];
  slidesIn?: boolean;
  /** The reader can't close it now. */
  isHeld?: boolean;
  /** The sheet has gone, and can be taken away. */
  onClose: () => void;
  children: ReactNode;
};

/** A sheet over the path page, as light as the page in every colour scheme. It opens as it appears. */
export function PathSheet({
  backgroundColor,
  layerStyle,
  slidesIn = false,
  isHeld = false,
  onClose,
  children,
  ...sheetProps
}: PathSheetProps) {
  const [isClosed, setIsClosed] = useState(false);
  useBackHandler(EMPTY_FUNCTION, [isHeld], !isHeld);
  return (
    <Animated.View
      entering={slidesIn ? SlideInDown.duration(300).easing(EASE_OUT) : undefined}
      style={[styles.page, isClosed && styles.untouchable]}
    >
      <Animated.View style={[styles.layer, layerStyle]}>
        <SceneSheet
          {...sheetProps}
          backdrop={isHeld ? 'holds' : 'closes'}
          enablePanDownToClose={!isHeld}
          handleComponent={Handle}
          backgroundStyle={[styles.corners, { backgroundColor }]}
          style={[styles.corners, styles.shadow]}
          onClose={() => {
            setIsClosed(true);
            onClose();
          }}
        >
          <Dialog style={styles.content}>{children}</Dialog>
        </SceneSheet>
      </Animated.View>
    </Animated.View>
  );
}

const Handle = () => (
  <View style={styles.handle}>
    <View style={styles.handleBar} />
  </View>
);

const EASE_OUT = Easing.out(Easing.ease);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 1001, elevation: 1001, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  layer: { ...StyleSheet.absoluteFill, bottom: -BOUNCE_HEIGHT },
  corners: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  shadow: { boxShadow: '0px -3px 6px rgba(0, 0, 0, 0.1)' },
  handle: { alignItems: 'center', paddingVertical: 10 },
  handleBar: { width: 64, height: 4, borderRadius: 2, backgroundColor: commonColor.grey },
  content: { flex: 1 },
});
