/** The hooks that know nothing of the app's data, in one place. */
export { useAppStateFromBackground, useAppStateToBackground, useAppStateUpdateDaily } from './device/app-state-hooks';
export { useBottomBarHeight, useSafeAreaDimensions } from './device/layout-hooks';
export { useScreenHeight } from './device/use-screen-height';
export {
  useCustomRef,
  useForwardedRef,
  useMountedState,
  useOnComponentUnmount,
  usePrevious,
  useStateWithRef,
  useToggle,
} from './value-hooks';
