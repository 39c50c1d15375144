import { StyleSheet } from 'react-native';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';
import { TooltipDescriptionComponent } from './tooltip-description-component';

const TITLES = ['Tooltip title', 'Tooltip title but very long long long title bro'];

export function DeveloperMenuTooltipsPage() {
  const { styles } = useStyles(createStyleSheet);
  return (
    <DeveloperPage pageName="bv.DeveloperMenuTooltipsPage" title="Display tooltips" contentStyle={styles.page}>
      {TITLES.map((title) => (
        <TooltipDescriptionComponent
          key={title}
          title={title}
          description={
            <CorvaneText type="subtext-14-regular" style={styles.description}>
              Here goes some long description describing what the tooltip is about and so on and on and on. Life goes on
              and on and on.
            </CorvaneText>
          }
          buttonTitle="Next tip"
          onButtonPress={EMPTY_FUNCTION}
          onClosePress={EMPTY_FUNCTION}
          currentStep={1}
          totalSteps={3}
        />
      ))}
    </DeveloperPage>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.m, padding: spacing.m, backgroundColor: surfaces.underground },
    description: { textAlign: 'center', color: text.primary },
  });
};
