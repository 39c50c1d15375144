import { createCoverContext, useCover } from '@corvane/core-components/components/sheets/use-cover';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type UnderSheetsProps = {
  /** Each `SceneSheet` among them that has a backdrop keeps the screen reader to itself while it is open. */
  sheets: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const SceneCoverContext = createCoverContext();

/** A scene, and the sheets over it. */
export function UnderSheets({ sheets, style, children }: UnderSheetsProps) {
  const { cover, coveredProps } = useCover();
  return (
    <>
      <View {...coveredProps} style={style}>
        {children}
      </View>
      <SceneCoverContext value={cover}>{sheets}</SceneCoverContext>
    </>
  );
}
