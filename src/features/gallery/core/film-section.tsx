import { CoreVideoPlayer, ElevatedButton, QUILLOTTA_APP_CONFIG } from '@corvane/core-components';
import { useState } from 'react';
import { Modal } from 'react-native';

import { GallerySection } from '../gallery-section';

const { videoUri, videoPoster } = QUILLOTTA_APP_CONFIG.corvane;
const FILMS = {
  'A film': { video_url: videoUri },
  'A film that is lost': { video_url: `${videoUri}.lost` },
  'No film': {},
};

export function FilmSection() {
  const [film, setFilm] = useState<keyof typeof FILMS>();
  const close = () => setFilm(undefined);
  return (
    <GallerySection title="Core films">
      {(Object.keys(FILMS) as (keyof typeof FILMS)[]).map((name) => (
        <ElevatedButton key={name} isFullWidth onPress={() => setFilm(name)}>
          {name}
        </ElevatedButton>
      ))}
      <Modal visible={film !== undefined} onRequestClose={close}>
        {film && <CoreVideoPlayer content={FILMS[film]} firstFrameUrl={videoPoster} onClose={close} onEnd={() => {}} />}
      </Modal>
    </GallerySection>
  );
}
