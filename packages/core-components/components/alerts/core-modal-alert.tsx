import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import {
  type ComponentRef,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { whenFinished } from '../../animation/when-finished';
import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';

export type CoreModalAlertHandle = { requestClose: () => void };

type CoreModalAlertProps = {
  ref?: Ref<CoreModalAlertHandle>;
  children?: ReactNode;
  /** The alert has faded out, and its owner can take it away. Called once. */
  onRequestClose?: () => void;
  /** Holds the alert until its content closes it. */
  disableBackdropClose?: boolean;
  theme?: ThemeName;
  /** Frames and fades the alert in the place of its own layer. */
  renderWrapper?: (props: { children: ReactNode }) => ReactElement;
};

/** Lays an alert over its parent. */
export function CoreModalAlert({
  ref,
  children,
  onRequestClose,
  disableBackdropClose = false,
  theme = 'Gray',
  renderWrapper,
}: CoreModalAlertProps) {
  const { styles } = useStyles(createCoreModalAlertStyles, theme);
  const content = useRef<ComponentRef<typeof View>>(null);
  const [isClosing, setIsClosing] = useState(false);
  const opacity = useSharedValue(0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const requestClose = () => setIsClosing(true);
  useImperativeHandle(ref, () => ({ requestClose }), []);

  const reportClosed = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    opacity.set(
      isClosing ? withTiming(0, { duration: 200 }, whenFinished(reportClosed)) : withTiming(1, { duration: 300 }),
    );
  }, [isClosing, opacity]);

  const dismiss = disableBackdropClose ? undefined : requestClose;
  const goBack = useEffectEvent(() => {
    dismiss?.();
    return true; // the page beneath stays
  });
  useEffect(() => addHardwareBackListener(() => goBack()), []);
  useEffect(() => moveFocusInto(content.current), []);

  const layer = (
    <View style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={styles.backdrop} />
      <View ref={content} role="dialog" aria-modal tabIndex={-1} style={styles.content}>
        {children}
      </View>
    </View>
  );
  if (renderWrapper) return renderWrapper({ children: layer });
  return <Animated.View style={[styles.fill, fadeStyle]}>{layer}</Animated.View>;
}
CoreModalAlert.displayName = 'CoreModalAlert';

export const createCoreModalAlertStyles = () =>
  StyleSheet.create({
    fill: { ...StyleSheet.absoluteFill },
    layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000099' },
    content: {
      width: '100%',
      justifyContent: 'center',
      alignItems: 'stretch',
      paddingHorizontal: spacing['screen-padding-x'],
      pointerEvents: 'box-none', // a tap beside the alert reaches the backdrop
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
