import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { type ComponentRef, createContext, use, useEffect, useId, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { CorvaneText, type CorvaneTextProps } from './corvane-text';

const TitleId = createContext<string | undefined>(undefined);

/** The frame of what lies over a page and wants an answer first. A `DialogTitle` in it gives it its name. */
export function Dialog({ style, ...props }: ViewProps) {
  const titleId = useId();
  const ref = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => moveFocusInto(ref.current), []);
  return (
    <TitleId value={titleId}>
      <View
        ref={ref}
        role="dialog"
        aria-modal
        aria-labelledby={titleId}
        tabIndex={-1}
        {...props}
        style={[styles.dialog, style]}
      />
    </TitleId>
  );
}

export const DialogTitle = (props: CorvaneTextProps) => <CorvaneText role="heading" id={use(TitleId)} {...props} />;

const styles = StyleSheet.create({
  // Its own edge shows where the focus is. Browsers ignore the width of their own style of outline.
  dialog: { outlineStyle: 'solid', outlineWidth: 0 },
});
