import { type ComponentProps, memo, type ReactNode, type Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { spacing } from '../../tokens/spacing';
import { useMeasuredHeight } from './use-measured-height';

type ContentPreviewScreenTemplateProps = ComponentProps<typeof View> &
  Pick<ComponentProps<typeof ScrollView>, 'onScroll' | 'scrollEventThrottle'> & {
    header?: ReactNode;
    /** Brings its own padding, also above the system's bar. */
    footer?: ReactNode;
    headerStyle?: StyleProp<ViewStyle>;
    /** For the scroll view. */
    contentStyle?: StyleProp<ViewStyle>;
    /** Wins over the padding that keeps the content clear of header and footer. */
    contentContainerStyle?: StyleProp<ViewStyle>;
    footerStyle?: StyleProp<ViewStyle>;
    scrollRef?: Ref<ComponentProps<typeof ScrollView>['ref'] extends Ref<infer Handle> | undefined ? Handle : never>;
  };

/** Content that scrolls beneath a header and a footer, and clear of both. */
export const ContentPreviewScreenTemplate = memo(function ContentPreviewScreenTemplate({
  header,
  footer,
  children,
  style,
  headerStyle,
  contentStyle,
  contentContainerStyle,
  footerStyle,
  onScroll,
  scrollEventThrottle = 16,
  scrollRef,
  ...viewProps
}: ContentPreviewScreenTemplateProps) {
  const { styles, insets } = useStyles(createContentPreviewScreenTemplateStyles);
  const headerBox = useMeasuredHeight();
  const footerBox = useMeasuredHeight();
  const padding = {
    paddingTop:
      header && headerBox.height > 0
        ? headerBox.height + spacing['screen-section-gap']
        : insets.top + spacing['spacing-16'],
    paddingBottom: footer && footerBox.height > 0 ? footerBox.height : insets.bottom + spacing['spacing-16'],
  };

  return (
    <View {...viewProps} style={[styles.container, style]}>
      {!!header && (
        <View style={[styles.header, headerStyle]} onLayout={headerBox.onLayout}>
          {header}
        </View>
      )}
      <ScrollView
        ref={scrollRef}
        style={[styles.content, contentStyle]}
        contentContainerStyle={[styles.contentContainer, padding, contentContainerStyle]}
        showsVerticalScrollIndicator={false}
        contentInsetAdjustmentBehavior="never"
        onScroll={onScroll}
        scrollEventThrottle={scrollEventThrottle}
      >
        {children}
      </ScrollView>
      {!!footer && (
        <View style={[styles.footer, footerStyle]} onLayout={footerBox.onLayout}>
          {footer}
        </View>
      )}
    </View>
  );
});
ContentPreviewScreenTemplate.displayName = 'ContentPreviewScreenTemplate';

export const createContentPreviewScreenTemplateStyles = () =>
  StyleSheet.create({
    container: { flex: 1 },
    header: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 10,
      paddingHorizontal: spacing['screen-padding-x'],
      backgroundColor: 'transparent',
    },
    content: { flex: 1, paddingHorizontal: spacing['screen-padding-x'], backgroundColor: 'transparent' },
    contentContainer: { flexDirection: 'column', gap: spacing['screen-section-gap'] },
    footer: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10, backgroundColor: 'transparent' },
  });
