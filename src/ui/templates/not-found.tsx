import { useLiveMessage } from '@corvane/platform/use-live-message';
import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { GenericAnimatedTopbar } from '../top-bar/generic-animated-topbar';
import { useStyles } from '../use-styles';

type NotFoundProps = { message: string; onClose: () => void };

/** In place of a page whose content the server doesn't have, or has no longer: an old link may lead there. */
export function NotFound({ message, onClose }: NotFoundProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <View style={styles.page}>
      <GenericAnimatedTopbar
        closeIconType="back-arrow"
        topbarProps={{ onClose, leftIconProps: { fill: commonColor[colorScheme].text.primary } }}
      />
      <NotFoundMessage>{message}</NotFoundMessage>
    </View>
  );
}

/** The same for a page with a top bar of its own. */
export function NotFoundMessage({ children }: { children: string }) {
  const { styles } = useStyles(createStyleSheet);
  const live = useLiveMessage(children);
  return (
    <View style={styles.body}>
      <CorvaneText {...live} type="body-16-semi-bold" style={styles.message}>
        {children}
      </CorvaneText>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flex: 1, width: '100%', backgroundColor: surfaces.background },
    body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.xl },
    message: { textAlign: 'center', color: text.primary },
  });
};
