import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import { persistor, store } from '@/store/store';
import { OverlayWrapper } from '@/ui/overlays/overlay-wrapper';
import { OverlaysProvider } from '@/ui/overlays/overlays-provider';

import { CoreProviders } from './core-providers';
import { LoadingPage } from './loading-page';
import { RootStack } from './root-stack';
import { StartUpSplash } from './start-up-splash';
import { useStartUpServices } from './use-start-up-services';

/** Holds no state that changes: every page would render again with it. */
export function RootLayout() {
  useStartUpServices();
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor} loading={<StoreLoadingPage />}>
        <SafeAreaProvider>
          <CoreProviders>
            <OverlaysProvider>
              <OverlayWrapper />
              <RootStack />
            </OverlaysProvider>
          </CoreProviders>
        </SafeAreaProvider>
        <StartUpSplash />
      </PersistGate>
    </Provider>
  );
}

const StoreLoadingPage = () => <LoadingPage colorScheme={useSelectViewObject(selectColorScheme)} />;
