import { useEffect } from 'react';

import { StartupsIllustration } from '@/artwork/drawings';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { ProgressiveSnackbar, type SnackbarKindProps } from './progressive-snackbar';
import { SeeMoreChip } from './see-more-chip';

const TEXTS = COMMON_STRINGS.latestVersionSnackbar;

const logEvent = (properties: Record<string, string>) =>
  Analytics.logEvent(Events.snackbar.latestVersionSnackbar, properties, ['amplitude']);

export function LatestVersionSnackbar({
  title = TEXTS.title,
  subtitle = TEXTS.subtitle,
  ...props
}: SnackbarKindProps & { title?: string; subtitle?: string }) {
  const { colorScheme } = useStyles();
  useEffect(() => logEvent({ status: 'appeared' }), []);

  return (
    <ProgressiveSnackbar
      {...props}
      title={title}
      subtitle={subtitle}
      subtitleStyle={{ color: commonColor[colorScheme].text.secondary }}
      middleContentContainerStyle={{ paddingTop: spacing.s, paddingRight: 0 }}
      leftComponent={<StartupsIllustration width={48} height={48} />}
      rightComponent={
        <SeeMoreChip
          title={TEXTS.discover}
          onPress={() => {
            logEvent({ type: 'tap-discover' });
            props.onAnimationFinished?.();
          }}
        />
      }
    />
  );
}
