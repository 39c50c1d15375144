import {
  CloseButton,
  CoreAnimatedFlipCard,
  CoreChip,
  CoreSegmentedProgress,
  CoreText,
  ElevatedButton,
} from '@corvane/core-components';
import { type ComponentRef, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { GalleryRow, GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

const nothing = () => {};

export function WidgetSection() {
  const [chosen, setChosen] = useState('Salt');
  return (
    <>
      <GallerySection title="Core chips and progress">
        <GalleryRow>
          {['Salt', 'Silk', 'Amber'].map((label) => (
            <CoreChip key={label} label={label} selected={label === chosen} onPress={setChosen} />
          ))}
          <CoreChip label="Disabled" disabled onPress={nothing} />
          <CoreChip label="Not a choice" />
        </GalleryRow>
        <ScrollView horizontal tabIndex={0}>
          <View style={styles.progress}>
            <CoreSegmentedProgress currentStep={0} totalSteps={3} />
            <CoreSegmentedProgress currentStep={2} totalSteps={5} />
            <CoreSegmentedProgress currentStep={12} totalSteps={12} />
          </View>
        </ScrollView>
      </GallerySection>
      <FlipCards />
    </>
  );
}

const KINDS = { 'Card with a back': false, 'Card with more behind its back': true };

function FlipCards() {
  const place = useRef<ComponentRef<typeof View>>(null);
  const card = useRef<ComponentRef<typeof CoreAnimatedFlipCard>>(null);
  const [frame, setFrame] = useState({ x: 0, y: 0, width: 160, height: 240 });
  const [isOpen, setIsOpen] = useState(false);
  const [hasMore, setHasMore] = useState(false);

  function open(withMore: boolean) {
    place.current?.measureInWindow((x, y, width, height) => {
      setFrame({ x, y, width, height });
      setHasMore(withMore);
      setIsOpen(true);
    });
  }
  const close = <CloseButton variant="elevated" iconColor="#292929" onPress={() => card.current?.close()} />;
  const picture = <Image source={{ uri: SAMPLE_PICTURE }} style={styles.picture} />;

  return (
    <GallerySection title="Core flip card">
      <View ref={place} style={styles.card}>
        {!isOpen && picture}
      </View>
      {Object.entries(KINDS).map(([name, withMore]) => (
        <ElevatedButton key={name} isFullWidth onPress={() => open(withMore)}>
          {name}
        </ElevatedButton>
      ))}
      <CoreAnimatedFlipCard
        ref={card}
        visible={isOpen}
        initialCardDimensions={frame}
        frontContent={picture}
        backContent={hasMore ? picture : <View style={styles.back}>{close}</View>}
        backContentImageUri={hasMore ? SAMPLE_PICTURE : undefined}
        fullscreenContent={
          hasMore && (
            <View style={styles.back}>
              {close}
              <CoreText variant="heading/24-bold" style={styles.text}>
                The whole story
              </CoreText>
            </View>
          )
        }
        onClose={() => setIsOpen(false)}
      />
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  progress: { gap: 16 },
  card: { width: 160, height: 240, borderRadius: 28, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  text: { color: '#FFFFFF' },
  back: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 16, backgroundColor: '#337FBA' },
});
