import { BottomSheetModal, BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type ComponentProps, type ReactNode, type Ref, use, useImperativeHandle, useMemo } from 'react';
import type { ColorValue } from 'react-native';

import type { CoreConfig } from '../../provider/core-config';
import { useCoreConfig } from '../../provider/core-context';
import { CoreProvider } from '../../provider/core-provider';
import { AboveModalPages } from './above-modal-pages';
import { noControl, SheetBackdrop, SheetBackground, SheetBar, SheetDialog } from './sheet-parts';
import { AppCoverContext, useCovering } from './use-cover';
import { type SheetHandle, useSheetHandle } from './use-sheet-handle';

type ModalSheetProps = Pick<
  ComponentProps<typeof BottomSheetModal>,
  'backdropComponent' | 'footerComponent' | 'animationConfigs' | 'maxDynamicContentSize'
> & {
  ref?: Ref<SheetHandle>;
  /** For screen readers. */
  title?: string;
  children: ReactNode;
  backgroundColor: ColorValue;
  /** Without it there is no bar. */
  barColor?: ColorValue;
  barWidth?: number;
  cornerRadius?: number;
  scrollRef?: Ref<BottomSheetScrollViewMethods>;
  /** Only its handle closes it, neither a drag nor the back button. */
  isLocked?: boolean;
  /** For the content, over the caller's configuration. */
  config?: CoreConfig;
  /** 0 once it is open, -1 as it closes. */
  onPositionChange?: (index: number) => void;
  /** The sheet has closed, whoever closed it, and stays closed. */
  onDismissed?: () => void;
};

/** A sheet over the whole app, as high as its content. What doesn't fit can be scrolled to. */
export function ModalSheet({
  ref,
  title,
  children,
  backgroundColor,
  barColor,
  barWidth,
  cornerRadius,
  scrollRef,
  isLocked = false,
  config,
  onPositionChange,
  onDismissed,
  backdropComponent = SheetBackdrop,
  ...sheetOptions
}: ModalSheetProps) {
  const { handle, sheetProps } = useSheetHandle(onDismissed);
  useImperativeHandle(ref, () => handle, [handle]);

  // The content is drawn beside the pages, where only the outermost configuration is known.
  const callerConfig = useCoreConfig();
  const contentConfig = useMemo(() => ({ ...callerConfig, ...config }), [callerConfig, config]);

  return (
    <BottomSheetModal
      {...sheetProps}
      {...noControl}
      onChange={(index) => {
        sheetProps.onChange(index);
        onPositionChange?.(index);
      }}
      enablePanDownToClose={!isLocked}
      enableHandlePanningGesture={!isLocked}
      enableContentPanningGesture={!isLocked}
      {...sheetOptions}
      keyboardBlurBehavior="restore"
      containerComponent={SheetLayer}
      backdropComponent={backdropComponent}
      backgroundComponent={SheetBackground}
      backgroundStyle={[{ backgroundColor }, cornerRadius !== undefined && topCorners(cornerRadius)]}
      handleComponent={SheetBar}
      handleIndicatorStyle={
        barColor ? [{ backgroundColor: barColor }, barWidth !== undefined && { width: barWidth }] : { height: 0 }
      }
    >
      <BottomSheetScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <CoreProvider config={contentConfig}>
          <SheetDialog title={title} isLocked={isLocked}>
            {children}
          </SheetDialog>
        </CoreProvider>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const topCorners = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

/** Is there while the sheet is open. */
function SheetLayer({ children }: { children?: ReactNode }) {
  useCovering(use(AppCoverContext));
  return <AboveModalPages hidesPage>{children}</AboveModalPages>;
}
