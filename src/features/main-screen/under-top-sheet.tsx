import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { type ReactNode, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OUT_OF_REACH } from '@/ui/out-of-reach';
import { useRootTabsContext } from '@/ui/root-tabs/root-tabs-context';

/** What the sheet from the top edge covers. It isn't drawn anew when that opens. */
export function UnderTopSheet({ children }: { children: ReactNode }) {
  const { coverTabs } = useRootTabsContext();
  const [isCovered, setCovered] = useState(false);
  useImperativeHandle(coverTabs, () => setCovered, []);
  useEffect(() => (isCovered ? moveFocusInto(null) : undefined), [isCovered]); // and back, once it is closed
  return (
    <View style={styles.page} {...(isCovered && OUT_OF_REACH)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
