import { CoreProvider, palettes } from '@corvane/core-components';
import { CoreOtaUpdatePage } from '@corvane/core-components/ota-updates';
import { useRouter } from 'expo-router';
import { useMemo, useState } from 'react';

import { CorvaneIconSvg } from '@/artwork/drawings';
import { Analytics } from '@/foundation/reports/analytics';
import { crashReports, sentryCaptureOtaFailure } from '@/foundation/reports/crash-reporting';
import { useSystemColorScheme } from '@/foundation/storage/use-system-color-scheme';
import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import { pendingRootProps } from '@/navigation/pending-root-props';

const OVERRIDES = { backgroundColor: { dark: palettes.Gray[900] } };

const logEvent = (name: string, properties: Record<string, unknown> = {}) =>
  Analytics.logEvent(name, properties, ['amplitude']);

/** Downloads new scripts and restarts the app with them. */
export function OtaUpdatePage() {
  const router = useRouter();
  const [settings] = useState(() => ({
    trigger: 'boot' as const,
    checkLatencyMs: 500,
    ...pendingRootProps.consumeOtaUpdate(),
  }));
  useSystemColorScheme();
  const colorMode = useSelectViewObject(selectColorScheme) === 'light' ? 'light' : 'dark';
  const config = useMemo(() => ({ colorMode, defaultTheme: 'Gray' }) as const, [colorMode]);
  return (
    <CoreProvider config={config}>
      <CoreOtaUpdatePage
        {...settings}
        logo={<CorvaneIconSvg width={56} height={56} />}
        overrides={OVERRIDES}
        onAutoDismiss={() => router.replace('/')}
        onAnalyticsEvent={logEvent}
        onSentryCapture={sentryCaptureOtaFailure}
        onSentryFlush={crashReports.flush}
      />
    </CoreProvider>
  );
}
