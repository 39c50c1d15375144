import { StyleSheet } from 'react-native';

import { elevation } from '../../tokens/elevation';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';

export const CORE_HOME_FEATURE_BANNER_HEIGHT = 230;

export const createCoreHomeFeatureBannerStyles = () =>
  StyleSheet.create({
    card: {
      height: CORE_HOME_FEATURE_BANNER_HEIGHT,
      justifyContent: 'space-between',
      overflow: 'hidden',
      paddingTop: spacing['spacing-16'],
      paddingBottom: spacing['spacing-24'],
      paddingHorizontal: spacing['spacing-32'],
      backgroundColor: palettes.Gray[900],
      ...elevation.elevation2,
    },
    pill: {
      zIndex: 1,
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-4'],
      paddingHorizontal: spacing['spacing-8'],
      paddingVertical: spacing['spacing-4'],
      borderRadius: 999,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    bottomRow: { zIndex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: spacing['spacing-12'] },
    texts: { flex: 1, gap: spacing['spacing-8'] },
    text: { color: palettes.white },
    ctaRow: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-4'] },
    makerLogo: { width: 24, height: 22 },
  });
