import { AppsDiscoveryScene, QUILLOTTA_APP_CONFIG, QUILLOTTA_GALAXY_APP_ORDER } from '@corvane/core-components';
import { isKnownAppCode } from '@corvane/core-components/cross-app/app-metadata';
import { useGetAppPress } from '@corvane/core-components/cross-app/use-get-app-press';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';

export function GalaxySection() {
  const getApp = useGetAppPress('dev-menu-apps');
  return (
    <View style={styles.scene}>
      <AppsDiscoveryScene
        apps={QUILLOTTA_APP_CONFIG}
        appOrder={QUILLOTTA_GALAXY_APP_ORDER}
        onSelectApp={(app) => isKnownAppCode(app) && void getApp(app)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ scene: { height: 760, marginHorizontal: -spacing.m } });
