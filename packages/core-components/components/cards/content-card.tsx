import { memo, type ReactNode, useRef, useState } from 'react';
import {
  type ColorValue,
  type GestureResponderEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { hexToRgba } from '../../utilities/colors';
import { TextLabelButton } from '../buttons/text-label-button';
import { CoreText } from '../core-text';
import { ScrollEdgeFade } from '../scroll-edge-fade';
import { SectionTitleGroup } from '../section-title/section-title-group';

/** A stretch of a description. */
export type DescriptionSegment = { text: string; bold?: boolean };

export type ContentCardProps = {
  title?: string;
  /** Above the title. */
  titleLabel?: string;
  titleSubtitle?: string;
  description?: string | DescriptionSegment[];
  /** Takes the place of the description. */
  descriptionContent?: ReactNode;
  buttonLabel?: string;
  buttonIcon?: ReactNode;
  onButtonPress?: (event: GestureResponderEvent) => void;
  /** Text and button side by side, as high as they need; else the text scrolls in the height that the card has. */
  isCollapsed?: boolean;
  hasTitle?: boolean;
  hasButton?: boolean;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
  customTitleColor?: ColorValue;
  customDescriptionColor?: ColorValue;
  /** Not for a collapsed card. */
  customButtonColor?: ColorValue;
  /** A hex colour: the text fades into it. */
  customBackgroundColor?: string;
};

/** A text with a title, and a way on. */
export const ContentCard = memo(function ContentCard({
  title,
  titleLabel,
  titleSubtitle,
  description,
  descriptionContent,
  buttonLabel,
  buttonIcon,
  onButtonPress,
  isCollapsed = false,
  hasTitle = true,
  hasButton = true,
  theme,
  style,
  customTitleColor,
  customDescriptionColor,
  customButtonColor,
  customBackgroundColor,
}: ContentCardProps) {
  const { styles, colors } = useStyles(createContentCardStyles, theme);
  const backgroundColor = customBackgroundColor || colors.surface.top;
  const button = hasButton && !!buttonLabel && { label: buttonLabel, icon: buttonIcon, onPress: onButtonPress, theme };
  const body =
    descriptionContent ??
    (!!description?.length && (
      <DescriptionText
        segments={typeof description === 'string' ? [{ text: description }] : description}
        color={customDescriptionColor || colors.text.primary}
      />
    ));

  return (
    <View style={[styles.card, { backgroundColor }, style]}>
      {hasTitle && !!title && (
        <SectionTitleGroup
          title={title}
          label={titleLabel}
          subtitle={titleSubtitle}
          theme={theme}
          customTitleColor={customTitleColor}
          customLabelColor={customDescriptionColor}
          customSubtitleColor={customDescriptionColor}
        />
      )}
      {isCollapsed ? (
        <View style={styles.collapsedRow}>
          <View style={styles.collapsedBody}>{body}</View>
          {button && (
            <View style={styles.collapsedButton}>
              <TextLabelButton {...button} />
            </View>
          )}
        </View>
      ) : (
        <>
          <FadingScrollView color={backgroundColor}>{body}</FadingScrollView>
          {button && <TextLabelButton {...button} customTextColor={customButtonColor} style={styles.button} />}
        </>
      )}
    </View>
  );
});
ContentCard.displayName = 'ContentCard';

type DescriptionTextProps = { segments: DescriptionSegment[]; color: ColorValue };

const DescriptionText = memo(function DescriptionText({ segments, color }: DescriptionTextProps) {
  return (
    <CoreText variant="body/16-regular" style={{ color }}>
      {segments.map(({ text, bold }, index) => (
        <CoreText key={index} variant={bold ? 'body/16-semibold' : 'body/16-regular'} style={{ color }}>
          {text}
        </CoreText>
      ))}
    </CoreText>
  );
});
DescriptionText.displayName = 'DescriptionText';

/** Takes the height that is left, and shows by a fade that there is more below. */
function FadingScrollView({ color, children }: { color: string; children: ReactNode }) {
  const { styles } = useStyles(createContentCardStyles);
  const measures = useRef({ viewport: 0, content: 0, offset: 0 });
  const [isScrollable, setIsScrollable] = useState(false);
  const [hasMoreBelow, setHasMoreBelow] = useState(false);

  function measure(change: Partial<typeof measures.current>) {
    const { viewport, content, offset } = Object.assign(measures.current, change);
    setIsScrollable(content > viewport + 1);
    setHasMoreBelow(content > viewport + 1 && offset + viewport < content - 1);
  }

  return (
    <View style={styles.scrollHolder}>
      <ScrollView
        nestedScrollEnabled
        tabIndex={isScrollable ? 0 : undefined} // a keyboard scrolls only what it can reach
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => measure({ viewport: nativeEvent.layout.height })}
        onContentSizeChange={(_width, height) => measure({ content: height })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        contentContainerStyle={styles.scrollContent}
      >
        {children}
      </ScrollView>
      {hasMoreBelow && (
        <ScrollEdgeFade
          firstColor={color}
          secondColor={hexToRgba(color, 0)}
          locations={[0.1, 1]}
          style={styles.scrollFade}
        />
      )}
    </View>
  );
}

export const createContentCardStyles = () =>
  StyleSheet.create({
    card: { gap: spacing['spacing-16'], padding: spacing['spacing-16'], borderRadius: radius['radius-rounded'] },
    scrollHolder: { flex: 1 },
    scrollContent: { flexGrow: 1 },
    scrollFade: { top: 'auto', height: 30 },
    // Close to the text that fades out above it.
    button: { marginTop: -spacing['spacing-12'], paddingBottom: 0 },
    collapsedRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
    collapsedBody: { flex: 1, minWidth: '60%' },
    collapsedButton: { marginLeft: 'auto', alignSelf: 'flex-end' },
  });
