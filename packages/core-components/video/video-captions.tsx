import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { CoreText } from '../components/core-text';
import { useStyles } from '../hooks/use-styles';
import { spacing } from '../tokens/spacing';

type VideoCaptionsProps = {
  text?: string;
  maxLines: number;
  /** 0 while nothing is to be kept clear. */
  bottomBarHeight: number;
  /** Its `paddingBottom` holds instead of the bar's height. */
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function VideoCaptions({ text, maxLines, bottomBarHeight, containerStyle, ...props }: VideoCaptionsProps) {
  const { styles } = useStyles(createVideoCaptionsStyles);
  const wanted = StyleSheet.flatten(containerStyle)?.paddingBottom;
  const measured = bottomBarHeight > 0 ? bottomBarHeight + spacing['spacing-8'] : DEFAULT_PADDING;
  const target = typeof wanted === 'number' ? wanted : measured;

  const paddingBottom = useSharedValue(DEFAULT_PADDING);
  useEffect(() => paddingBottom.set(withTiming(target, { duration: 250 })), [target, paddingBottom]);
  const paddingStyle = useAnimatedStyle(() => ({ paddingBottom: paddingBottom.value }));

  if (!text) return null;
  return (
    <Animated.View style={[styles.layer, containerStyle, paddingStyle]}>
      <View style={[styles.box, props.textContainerStyle]}>
        <CoreText variant="body/16-regular" numberOfLines={maxLines} style={[styles.text, props.textStyle]}>
          {text}
        </CoreText>
      </View>
    </Animated.View>
  );
}

const DEFAULT_PADDING = 120;

export const createVideoCaptionsStyles = () =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'none' },
    box: {
      maxWidth: '90%',
      paddingHorizontal: spacing['spacing-8'],
      paddingVertical: spacing['spacing-4'],
      borderRadius: 4,
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    text: { textAlign: 'center', color: '#FFFFFF' },
  });
