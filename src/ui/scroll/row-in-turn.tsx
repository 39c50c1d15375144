import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionIdContext } from './feed-rest';
import { useInTurn } from './in-turn';

type RowInTurnProps = {
  /** Of what the row shows now. */
  id: string | number | undefined;
  /** About how high it is: the list lays out its rows before they are drawn. */
  height: number;
  children: ReactNode;
};

/** A row of a long list. Rows are recycled: what one showed before is hidden until the next content is drawn. */
export function RowInTurn({ id, height, children }: RowInTurnProps) {
  const drawn = useInTurn(useMemo(() => ({ id, children }), [id, children]));
  if (!drawn) return <View style={{ height }} />;
  return (
    <View style={drawn.id !== id && styles.outdated}>
      {/* What belongs to one row's content must not stay behind in the next one. */}
      <SectionIdContext value={drawn.id}>{drawn.children}</SectionIdContext>
    </View>
  );
}

const styles = StyleSheet.create({ outdated: { opacity: 0 } });
