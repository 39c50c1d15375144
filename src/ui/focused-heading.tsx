import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFocusOnAppear } from './use-focus-on-appear';

type FocusedHeadingProps = {
  /** Not yet, while it is faded out. */
  isVisible?: boolean;
  children: ReactNode;
};

/** The heading of a new scene, with which screen reader and Tab key go on. */
export function FocusedHeading({ isVisible, children }: FocusedHeadingProps) {
  const ref = useFocusOnAppear(isVisible);
  return (
    <View ref={ref} accessible role="heading" tabIndex={-1} style={styles.heading}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ heading: { outlineStyle: 'solid', outlineWidth: 0 } });
