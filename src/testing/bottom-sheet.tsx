import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

type SheetProps = {
  ref: Ref<{ close: () => void }>;
  backdropComponent: (props: { animatedIndex: SharedValue<number> }) => ReactNode;
  footerComponent?: () => ReactNode;
  onClose: () => void;
  onChange: (index: number) => void;
  children: ReactNode;
};

const CLOSING_MS = 250;

/**
 * The real sheet needs a layout, which the tests' environment has not. This one closes in the same steps, and reports
 * its end even when its page has gone in the meantime.
 */
export default function BottomSheet({
  ref,
  backdropComponent: Backdrop,
  footerComponent: Footer,
  onClose,
  onChange,
  children,
}: SheetProps) {
  const animatedIndex = useSharedValue(0);
  useImperativeHandle(ref, () => ({
    close: () =>
      void setTimeout(() => {
        onChange(-1);
        onClose();
      }, CLOSING_MS),
  }));
  return (
    <>
      <Backdrop animatedIndex={animatedIndex} />
      {children}
      {Footer && <Footer />}
    </>
  );
}

const Content = ({ children }: { children: ReactNode }) => children;

export { Content as BottomSheetFooter, Content as BottomSheetScrollView, Content as BottomSheetView };
