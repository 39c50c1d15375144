import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  FETCH_REMOTE_CONFIG_CONTROLLER,
  fetchRemoteConfig,
  refetchRemoteConfig,
  remoteConfig,
  type RemoteConfigValues,
} from '@/foundation/experiments/remote-config';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

const TEXTS = PAGES_STRINGS['bv.SettingsPage'].developerSection;
const FETCH_INTERVAL_MS = 12 * 60 * 60 * 1000;
const SEPARATOR = '-'.repeat(28);

type Row = { key: string; value: string };

/** What this run has taken from the remote configuration. */
export function DeveloperMenuRemoteConfigPage() {
  const { styles } = useStyles(createStyleSheet);
  const [rows, setRows] = useState<Row[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(false);

  useEffect(() => fetchRemoteConfig({ onFetchSuccess: (values) => setRows(listRows(values)) }), []);

  async function refresh() {
    setIsRefreshing(true);
    const values = await forceRefresh();
    if (values) setRows(listRows(values));
    setIsRefreshing(false);
    TOASTS_CONTROLLER.showToast(
      values
        ? { type: 'success-toast', successText: TEXTS.refreshConfigSuccess }
        : { type: 'error-toast', errorText: TEXTS.refreshConfigError },
    );
  }

  return (
    <DeveloperPage pageName="bv.DeveloperMenuRemoteConfigPage" title={TEXTS.developerMenu} contentStyle={styles.page}>
      <PrimaryButton
        text={TEXTS.forceRefreshConfig}
        state={isRefreshing ? 'loading' : 'enabled'}
        onPress={() => void refresh()}
      />
      <View>
        {rows.map(({ key, value }) => (
          <View key={key} style={styles.row}>
            <CorvaneText type="body-16-semi-bold" style={styles.text}>
              {key}
            </CorvaneText>
            <CorvaneText type="subtext-14-regular" style={styles.text}>
              {value}
            </CorvaneText>
          </View>
        ))}
      </View>
    </DeveloperPage>
  );
}

/** Asks the service at once, which otherwise answers from what it has for half a day. Nothing after a failure. */
export async function forceRefresh() {
  FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = undefined;
  try {
    remoteConfig.setMinimumFetchInterval(0);
    await remoteConfig.fetchAndActivate();
  } catch {
    return undefined;
  } finally {
    remoteConfig.setMinimumFetchInterval(FETCH_INTERVAL_MS);
  }
  return new Promise<RemoteConfigValues | undefined>((resolve) => {
    void refetchRemoteConfig({ onFetchSuccess: resolve, onFetchError: () => resolve(undefined) });
  });
}

function listRows({ experimentValues, ...settings }: RemoteConfigValues): Row[] {
  return [
    ...experimentValues.map(({ type, value }) => ({ key: type, value: String(value) })),
    { key: SEPARATOR, value: SEPARATOR },
    ...Object.entries(settings).map(([key, value]) => ({ key, value: String(value) })),
  ];
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { alignItems: 'stretch', gap: spacing.m, paddingHorizontal: spacing.l },
    row: { paddingVertical: spacing.xs, borderBottomWidth: 1, borderBottomColor: surfaces.underground },
    text: { color: text.primary },
  });
};
