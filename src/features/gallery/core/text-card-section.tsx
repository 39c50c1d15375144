import { ContentCard, CoreText, ElevatedCard, useSemanticColors } from '@corvane/core-components';
import { CoreCaretRightIcon } from '@corvane/core-components/components/icons';
import { StyleSheet } from 'react-native';

import { GalleryRow, GallerySection } from '../gallery-section';

const nothing = () => {};
const LONG_TEXT = Array.from(
  { length: 8 },
  () => 'The harbour lay open to the north wind, so the ships had to leave before the autumn.',
).join(' ');

/** Cards that do something. */
export function TextCardSection() {
  const face = { backgroundColor: useSemanticColors().surface.top };
  return (
    <GallerySection title="Core content cards">
      <ContentCard
        titleLabel="Chapter 3"
        title="The harbour"
        titleSubtitle="Eleven days"
        description={[{ text: 'It was never ' }, { text: 'quite', bold: true }, { text: ` closed. ${LONG_TEXT}` }]}
        buttonLabel="Read more"
        buttonIcon={<CoreCaretRightIcon size={16} color="#337FBA" />}
        onButtonPress={nothing}
        style={styles.card}
      />
      <ContentCard title="Short" description="All of it is to be seen." style={styles.shortCard} />
      <ContentCard
        isCollapsed
        title="Collapsed"
        description="The button stands beside the text."
        buttonLabel="More"
        onButtonPress={nothing}
        customBackgroundColor="#337FBA"
        customTitleColor="#FFFFFF"
        customDescriptionColor="#FFFFFF"
      />
      <ElevatedCard containerStyle={face} onPress={nothing}>
        <CoreText variant="heading/16-semibold">Press me</CoreText>
      </ElevatedCard>
      <GalleryRow>
        <ElevatedCard
          isFullWidth={false}
          containerStyle={face}
          shadowHeight={8}
          shadowColor="#337FBA"
          onPress={nothing}
        >
          <CoreText variant="heading/16-semibold">Higher</CoreText>
        </ElevatedCard>
        <ElevatedCard isFullWidth={false} containerStyle={face} disabled>
          <CoreText variant="heading/16-semibold">Disabled</CoreText>
        </ElevatedCard>
      </GalleryRow>
    </GallerySection>
  );
}

const styles = StyleSheet.create({ card: { height: 260 }, shortCard: { height: 140 } });
