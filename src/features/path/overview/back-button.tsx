import { CaretLeftThickSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { allColors } from '@/theme/all-colors';
import { IconButton } from '@/ui/buttons/icon-button';

/** At the top of the path page, which is white in every colour scheme. */
export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    accessibilityLabel={ACTIONS_STRINGS.back}
    hitSlop={12}
    onPress={onPress}
    style={{ width: 40, height: 40, borderRadius: 20 }}
  >
    <CaretLeftThickSvg width={22} height={22} fill={allColors.gray[1000]} />
  </IconButton>
);
