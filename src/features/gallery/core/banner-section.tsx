import { CoreHomeFeatureBanner } from '@corvane/core-components';

import { GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

const nothing = () => {};

export const BannerSection = () => (
  <GallerySection title="Core home banner">
    <CoreHomeFeatureBanner
      title="Four *new worlds* to wander"
      subtitle="Made by the same hands"
      image={SAMPLE_PICTURE}
      onPress={nothing}
    />
    <CoreHomeFeatureBanner
      label="Only a title"
      showFlame={false}
      ctaLabel="Have a look"
      title="An accent *of its own"
      accentColor="#A1D8FF"
      onPress={nothing}
    />
  </GallerySection>
);
