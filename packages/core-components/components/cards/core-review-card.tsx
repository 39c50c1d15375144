import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';
import { CoreQuotationMarkIcon } from '../icons/core-icons';
import { CoreStarRating } from './core-star-rating';

/** Of the screen's width. */
export const CORE_REVIEW_CARD_WIDTH_RATIO = 0.85;

type CoreReviewCardProps = {
  title?: string;
  rating?: number;
  review: string;
  /** Set in bold wherever the review has it, in capitals or not. */
  highlightedText?: string;
  username: string;
  /** Where the review comes from. */
  storeIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Quotes what a reader has written in a store. */
export const CoreReviewCard = memo(function CoreReviewCard({
  title,
  rating,
  review,
  highlightedText,
  username,
  storeIcon,
  containerStyle,
}: CoreReviewCardProps) {
  const { styles } = useStyles(createCoreReviewCardStyles);
  return (
    <View style={[styles.outer, containerStyle]}>
      <View style={styles.card}>
        {!!title && (
          <CoreText variant="cta/18-semibold" style={styles.title}>
            {title}
          </CoreText>
        )}
        <View style={styles.userRow}>
          <CoreStarRating mode="score" value={rating} size={16} />
          <View style={styles.user}>
            {storeIcon}
            <CoreText variant="body/14-regular" style={styles.username}>
              by {username}
            </CoreText>
          </View>
        </View>
        <View>
          <CoreQuotationMarkIcon style={styles.quotationMark} />
          <CoreText variant="body/14-regular" style={styles.review}>
            {splitAt(review, highlightedText).map((piece, index) =>
              // Every other piece is the phrase itself.
              index % 2 === 0 ? (
                piece
              ) : (
                <CoreText key={index} variant="body/14-bold" style={styles.review}>
                  {piece}
                </CoreText>
              ),
            )}
          </CoreText>
        </View>
      </View>
    </View>
  );
});
CoreReviewCard.displayName = 'CoreReviewCard';

/** The text before a phrase, the phrase as it is written there, the text up to the next one, and so on. */
export const splitAt = (text: string, phrase?: string) =>
  phrase ? text.split(new RegExp(`(${phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')})`, 'i')) : [text];

export const createCoreReviewCardStyles = ({ screenWidth }: StyleContext) =>
  StyleSheet.create({
    outer: { width: CORE_REVIEW_CARD_WIDTH_RATIO * screenWidth },
    card: {
      minHeight: 120,
      padding: spacing['spacing-20'],
      borderWidth: 2,
      borderColor: palettes.Gray[200],
      borderRadius: radius['radius-card'],
      backgroundColor: palettes.Gray[100],
    },
    title: { marginBottom: spacing['spacing-4'], color: palettes.Gray[900] },
    userRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      gap: spacing['spacing-8'],
      marginBottom: spacing['spacing-12'],
    },
    user: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-4'] },
    username: { color: palettes.Gray[400] },
    quotationMark: { position: 'absolute', top: 0, left: 0, opacity: 0.3 },
    review: { color: palettes.Gray[600] },
  });
