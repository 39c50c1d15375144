import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { DialogTitle } from '@/ui/dialog';
import { DRAWER_HEADER_BOTTOM_SPACING, DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { useStyles } from '@/ui/use-styles';

export type DrawerTemplateHeaderProps = {
  title?: string;
  /** Takes the place of the title text. */
  titleComponent?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  subtitleComponent?: ReactNode;
  /** Across the full width, under the header. */
  separatorComponent?: ReactNode;
  align?: 'auto' | 'center';
  containerStyle?: StyleProp<ViewStyle>;
};

/** The content then has a heading of its own, which names the drawer. */
const NO_HEADING = { role: undefined, id: undefined };

export function DrawerTemplateHeader({
  title,
  titleComponent,
  titleStyle,
  subtitleComponent,
  separatorComponent,
  align = 'auto',
  containerStyle,
}: DrawerTemplateHeaderProps) {
  const { styles } = useStyles(createStyleSheet);
  const hasTitle = Boolean(title || titleComponent);
  return (
    <>
      <View style={[styles.header, hasTitle && styles.titled, align === 'center' && styles.centered, containerStyle]}>
        {titleComponent ?? (
          <DialogTitle type="heading-24-semi-bold" {...(!title && NO_HEADING)} style={[styles.title, titleStyle]}>
            {title}
          </DialogTitle>
        )}
        {subtitleComponent}
      </View>
      {separatorComponent}
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    header: { paddingHorizontal: DRAWER_HORIZONTAL_PADDING },
    titled: { marginBottom: DRAWER_HEADER_BOTTOM_SPACING },
    centered: { alignItems: 'center' },
    title: { color: commonColor[colorScheme].text.primary },
  });
