import { StyleSheet, View } from 'react-native';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';
import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';

/** The animation's slots for pictures. */
const SLOTS = ['img1-3937670', 'img2-3937672', 'img3-3937671', 'img4-3937673', 'img5-3937674'];

const PICTURES = Object.fromEntries(
  SLOTS.map((slot, index) => [
    slot,
    { source: { uri: `${APP_HOSTS.staticAddress}/images/early-access/${index + 1}.webp` } },
  ]),
);

/** An animation whose pictures come from the server. */
export function DeveloperMenuRiveAssetsPage() {
  const { closePage } = useClosePage();
  return (
    <ScreenTemplate testID="bv.DeveloperMenuRiveAssetsPage" topbarProps={{ onClose: closePage }}>
      <View style={styles.page}>
        <RiveWrapper
          resourceName="early_access_cards"
          backgroundColorHex=""
          fitType="contain"
          referencedAssets={PICTURES}
          containerStyle={styles.animation}
          riveStyle={styles.animation}
        />
      </View>
    </ScreenTemplate>
  );
}

const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width, height: 0.8 * height },
});
