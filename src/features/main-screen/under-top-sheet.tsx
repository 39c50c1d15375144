import { type ReactNode, useImperativeHandle, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useRootTabsContext } from './root-tabs-context';

/** What the sheet from the top edge covers. It isn't drawn anew when that opens. */
export function UnderTopSheet({ children }: { children: ReactNode }) {
  const { coverTabs } = useRootTabsContext();
  const [isCovered, setCovered] = useState(false);
  useImperativeHandle(coverTabs, () => setCovered, []);
  return (
    <View style={styles.page} {...(isCovered && OUT_OF_REACH)}>
      {children}
    </View>
  );
}

const OUT_OF_REACH: object = Platform.OS === 'web' ? { inert: true } : { 'aria-hidden': true };

const styles = StyleSheet.create({ page: { flex: 1 } });
