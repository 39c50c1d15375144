import { ElevatedButton, GLOBAL_STRINGS } from '@corvane/core-components';
import { type StyleContext, useStyles } from '@corvane/core-components/hooks/use-styles';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { SOLVEXA_WELCOME_TITLE } from '@/texts/pages/welcome';
import { solvexaColors } from '@/theme/solvexa-colors';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';

/** Greets whom the sister apps' campaign has led here. */
export function SolvexaWelcome({ onContinue }: { onContinue: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  useStatusBarStyle('light');
  return (
    <View style={styles.page}>
      <Image
        source={PICTURE}
        contentFit="cover"
        contentPosition={{ top: '25%', left: '50%' }} // a small phone cuts off the feet, not the title
        accessible
        accessibilityLabel={SOLVEXA_WELCOME_TITLE}
        style={styles.picture}
      />
      <View style={styles.footer}>
        <ElevatedButton
          isFullWidth
          containerStyle={styles.button}
          shadowColor={solvexaColors.shadowDark}
          textStyle={styles.label}
          onPress={onContinue}
        >
          {GLOBAL_STRINGS.CONTINUE}
        </ElevatedButton>
      </View>
    </View>
  );
}

const PICTURE = require('../../../assets/images/solvexa-welcome.png');

const createStyleSheet = ({ insets }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: insets.top, backgroundColor: '#000000' },
    picture: { flex: 1 },
    footer: {
      paddingTop: 16,
      paddingHorizontal: 24,
      paddingBottom: Math.max(insets.bottom, 16),
      backgroundColor: '#000000',
    },
    button: { borderRadius: 28, backgroundColor: solvexaColors.accentColor },
    label: { color: '#FFFFFF' },
  });
