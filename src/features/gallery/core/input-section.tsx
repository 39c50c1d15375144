import { PhoneInput, SearchInput, Toggle } from '@corvane/core-components';
import { useState } from 'react';
import { Image } from 'react-native';

import { GalleryRow, GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

const flag = <Image source={{ uri: SAMPLE_PICTURE }} style={{ width: 24, height: 16 }} />;

export function InputSection() {
  const [text, setText] = useState('');
  const [isOn, setIsOn] = useState(false);
  const field = { value: text, onChangeText: setText };
  const toggle = { value: isOn, onValueChange: setIsOn };
  return (
    <GallerySection title="Core further inputs">
      <PhoneInput {...field} flag={flag} description="For the code that signs you in." />
      <PhoneInput {...field} dialingCode="+1" hasError errorMessage="This number is too short." />
      <PhoneInput {...field} disabled placeholder="Not asked for" theme="Emerald" />
      <SearchInput {...field} />
      <SearchInput {...field} disabled placeholder="Nothing to search" theme="Emerald" />
      <GalleryRow>
        <Toggle {...toggle} aria-label="Sound" />
        <Toggle {...toggle} aria-label="Sound for guests" disabled />
      </GalleryRow>
    </GallerySection>
  );
}
