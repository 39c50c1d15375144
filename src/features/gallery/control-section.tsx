import { useState } from 'react';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { Checkbox } from '@/ui/checkbox';
import { type ChipRightDetailType, CorvaneChip } from '@/ui/corvane-chip';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { EllipsoidalDivider } from '@/ui/ellipsoidal-divider';
import { TextOption } from '@/ui/onboarding/text-option';
import { ShadowContainer } from '@/ui/shadow-container';
import { Switch } from '@/ui/switch/switch';
import { CorvaneText } from '@/ui/corvane-text';
import { commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

import { GalleryRow, GallerySection } from './gallery-section';

const DETAILS: ChipRightDetailType[] = ['add', 'check', 'dropdown', 'remove', 'see-more', 'numeric'];

export function ControlSection() {
  const { colorScheme } = useStyles();
  const [isOn, setIsOn] = useState(true);
  const toggle = () => setIsOn(!isOn);
  const text = { color: commonColor[colorScheme].text.primary };
  return (
    <GallerySection title="Controls">
      <GalleryRow>
        <Checkbox colorScheme={colorScheme} checked={isOn} onPress={toggle} accessibilityLabel="On" />
        <Checkbox colorScheme={colorScheme} checked={!isOn} onPress={toggle} accessibilityLabel="Off" />
        <Switch value={isOn} onToggle={toggle} accessibilityLabel="On" />
        <Switch value={!isOn} accessibilityLabel="Off" />
        <LoadingIndicator isLoading indicatorColor={commonColor[colorScheme].text.primary} />
        <LoadingIndicator isLoading />
      </GalleryRow>
      <GalleryRow>
        {DETAILS.map((type) => (
          <CorvaneChip key={type} title={type} rightDetailType={type} detailNumber={12} onPress={toggle} />
        ))}
        <CorvaneChip title="bare" titleWeight="semi-bold" disableBackground disableBorder />
      </GalleryRow>
      <TextOption
        leftComponent={<CorvaneText style={text}>Left</CorvaneText>}
        rightComponent={<CorvaneText style={text}>Right</CorvaneText>}
        onPress={EMPTY_FUNCTION}
      />
      <GalleryRow>
        <ShadowContainer
          contentContainerStyle={{ padding: 12, backgroundColor: commonColor[colorScheme].surfaces.top }}
        >
          <CorvaneText style={text}>Raised</CorvaneText>
        </ShadowContainer>
        <EllipsoidalDivider containerStyle={{ marginHorizontal: 0 }} />
        <EllipsoidalDivider type="horizontal" />
      </GalleryRow>
    </GallerySection>
  );
}
