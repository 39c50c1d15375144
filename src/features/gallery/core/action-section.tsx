import { BottomBarCTA, CoreText, HeaderTextGroup } from '@corvane/core-components';
import Share from 'lucide-react-native/icons/share-2';
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { GallerySection } from '../gallery-section';

const ShareIcon: ComponentType<{ size: number; color: string }> = Share;
const nothing = () => {};

/** What leads on from a page. */
export function ActionSection() {
  return (
    <GallerySection title="Core bottom bars">
      <BarSample variant="simple" primaryButton={{ label: 'Start', onPress: nothing }} />
      <BarSample
        primaryButton={{ label: 'Start', onPress: nothing }}
        secondaryButton={{ label: 'Later', icon: <ShareIcon size={20} color="#FFFFFF" />, onPress: nothing }}
        content={<HeaderTextGroup title="The salt road" subtitle="Next on your path" titlePosition="bottom" />}
        textLink={<CoreText variant="heading/14-semibold">All paths</CoreText>}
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
