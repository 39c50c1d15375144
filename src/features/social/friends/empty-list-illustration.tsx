import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import {
  BrokenBookIllustration,
  FriendsIllustration,
  ReadingIllustration,
  SearchingIllustration,
  SendIllustration,
} from '@/artwork/drawings';
import { useStyles } from '@/ui/use-styles';

const DRAWINGS = {
  no_results: { Drawing: BrokenBookIllustration, width: 200, height: 200 },
  reading: { Drawing: ReadingIllustration, width: 150, height: 150 },
  sent: { Drawing: SendIllustration, width: 150, height: 150 },
  searching: { Drawing: SearchingIllustration, width: 150, height: 150 },
  messages: { Drawing: FriendsIllustration, width: 250, height: 150 },
};

type EmptyListIllustrationProps = {
  type: keyof typeof DRAWINGS;
  /** Under the drawing, above the children. */
  ContainerComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  illustrationSize?: { width?: number; height?: number };
  children?: ReactNode;
};

/** Shows where a list would be that there is nothing in it. */
export function EmptyListIllustration({
  type,
  ContainerComponent,
  style,
  testId,
  illustrationSize,
  children,
}: EmptyListIllustrationProps) {
  const { colorScheme } = useStyles();
  const { Drawing, ...size } = DRAWINGS[type];
  return (
    <View style={[styles.column, style]} testID={testId}>
      <Drawing colorScheme={colorScheme} {...size} {...illustrationSize} />
      {ContainerComponent}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', marginTop: 50 } });
