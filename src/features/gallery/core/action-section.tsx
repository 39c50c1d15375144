import {
  BottomBarCTA,
  CoreText,
  FlatOptionButton,
  HeaderTextGroup,
  IconFrame,
  OptionsButton,
  RoundedTextButton,
  TextLabelButton,
} from '@corvane/core-components';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Share from 'lucide-react-native/icons/share-2';
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { GalleryRow, GallerySection } from '../gallery-section';

const nothing = () => {};
type Icon = ComponentType<{ size: number; color: string }>;
const ShareIcon: Icon = Share;
const options = { iosIcon: <Ellipsis />, androidIcon: <EllipsisVertical />, onPress: nothing };

/** What leads on from a page. */
export function ActionSection() {
  return (
    <>
      <OptionButtons />
      <BottomBars />
    </>
  );
}

function OptionButtons() {
  const share = <ShareIcon size={16} color="#337FBA" />;
  return (
    <GallerySection title="Core option and text buttons">
      <FlatOptionButton left={{ icon: share }} title="By sea" subtitle="Eleven days" rightButton={{ label: 'Go' }} />
      <FlatOptionButton variant="outlined" title="Over land" rightIcon={{ icon: share }} />
      <FlatOptionButton active={false} title="Through the desert" rightButton={{ label: 'Go' }} />
      <FlatOptionButton disabled variant="outlined" title="By air" />
      <GalleryRow>
        <RoundedTextButton label="Filled" icon={<ShareIcon size={16} color="#FFFFFF" />} />
        <RoundedTextButton label="Outlined" variant="outlined" />
        <RoundedTextButton label="Disabled" disabled />
      </GalleryRow>
      <GalleryRow>
        <TextLabelButton label="Read more" icon={share} onPress={nothing} />
        <TextLabelButton label="In a colour" customTextColor="#337FBA" onPress={nothing} />
        <TextLabelButton label="Not a button" />
      </GalleryRow>
      <GalleryRow>
        <IconFrame>{share}</IconFrame>
        <IconFrame size={40} color="#337FBA">
          {share}
        </IconFrame>
        <OptionsButton {...options} />
        <OptionsButton {...options} variant="elevated" size={56} iconSize={32} iconColor="#337FBA" />
        <OptionsButton {...options} disabled />
      </GalleryRow>
    </GallerySection>
  );
}

function BottomBars() {
  return (
    <GallerySection title="Core bottom bars">
      <BarSample
        primaryButton={{ label: 'Start', onPress: nothing }}
        secondaryButton={{ label: 'Later', onPress: nothing }}
        content={<HeaderTextGroup title="The salt road" subtitle="Next on your path" titlePosition="bottom" />}
        textLink={<CoreText variant="heading/14-semibold">All paths</CoreText>}
      />
      <BarSample
        variant="simple"
        primaryButton={{ label: 'Start', onPress: nothing }}
        secondaryButton={{ icon: <ShareIcon size={20} color="#FFFFFF" />, 'aria-label': 'Share', onPress: nothing }}
      />
      <BarSample
        primaryButton={{ label: 'Start', disabled: true }}
        scrollEdgeFadeColor="#337FBA"
        theme="Emerald"
        content={<HeaderTextGroup title="Not open yet" theme="Emerald" />}
      />
    </GallerySection>
  );
}

const BarSample = (props: ComponentProps<typeof BottomBarCTA>) => (
  <View style={styles.page}>
    <CoreText variant="body/14-regular">What the page says scrolls beneath the bar and fades out there.</CoreText>
    <BottomBarCTA {...props} />
  </View>
);

const styles = StyleSheet.create({ page: { height: 260, overflow: 'hidden' } });
