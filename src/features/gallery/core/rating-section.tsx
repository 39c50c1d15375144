import { CoreRateSheet, CoreReviewCard, CoreStarRating, CoreText, ElevatedButton } from '@corvane/core-components';
import { CoreCheckIcon } from '@corvane/core-components/components/icons';
import { type ComponentRef, useRef, useState } from 'react';

import { GalleryRow, GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

export function RatingSection() {
  const [rating, setRating] = useState(0);
  const sheet = useRef<ComponentRef<typeof CoreRateSheet>>(null);
  const [submission, setSubmission] = useState('');
  return (
    <GallerySection title="Core ratings">
      <CoreStarRating mode="interactive" value={rating} onChange={setRating} />
      <GalleryRow>
        <CoreStarRating value={3.5} size={24} />
        <CoreStarRating mode="score" value={4} size={24} filledColor="#337FBA" />
      </GalleryRow>
      <CoreReviewCard
        title="Better than school"
        rating={5}
        review="I read one story on the way to work and one on the way home. One story a day is all it takes."
        highlightedText="one story"
        username="Ada"
        storeIcon={<CoreCheckIcon size={16} />}
      />
      <CoreReviewCard review="Short and good." username="somebody with a rather long name" rating={2} />
      <ElevatedButton isFullWidth onPress={() => sheet.current?.present()}>
        Rate sheet
      </ElevatedButton>
      <CoreText variant="body/14-regular" testID="rating-submission">
        {submission}
      </CoreText>
      <CoreRateSheet
        ref={sheet}
        imageUrl={SAMPLE_PICTURE}
        onSubmit={(answer) => setSubmission(JSON.stringify(answer))}
      />
    </GallerySection>
  );
}
