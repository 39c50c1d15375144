import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { AppCoverContext, useCover } from '../components/sheets/use-cover';
import { CoreToastProvider } from '../toast/core-toast-provider';
import type { CoreConfig } from './core-config';
import { CoreContext } from './core-context';

type CoreProviderProps = { config?: CoreConfig; children?: ReactNode };

/**
 * Lays `config` over the configuration from above, field by field. A field that is present but undefined
 * replaces the outer value too, so leave out what should be inherited.
 */
export function CoreProvider({ config, children }: CoreProviderProps) {
  const parent = useContext(CoreContext);
  const parentConfig = parent?.config;
  const value = useMemo(() => ({ config: { ...parentConfig, ...config } }), [parentConfig, config]);

  return <CoreContext value={value}>{parent ? children : <OutermostLayers>{children}</OutermostLayers>}</CoreContext>;
}

function OutermostLayers({ children }: { children: ReactNode }) {
  const { cover, coveredProps } = useCover();
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <AppCoverContext value={cover}>
          <BottomSheetModalProvider>
            <View {...coveredProps} style={styles.root}>
              <CoreToastProvider>{children}</CoreToastProvider>
            </View>
          </BottomSheetModalProvider>
        </AppCoverContext>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
