/** Any other text counts as available too. */
export type SolvexaState = 'available' | 'coming-soon' | 'early-access' | (string & {});

/** What a remote configuration says of a piece; the subtitle is that of its badge. */
export type SolvexaContentState = SolvexaState | { state: SolvexaState; subtitle?: string | null };

/** A piece of the programme, in one of its apps. */
export type SolvexaContentItem = {
  /** In its app: of a story here, its number. */
  id: string;
  title: string;
  /** Above the title of a story. */
  caption?: string;
  /** Below the name of the state. */
  badgeSubtitle?: string;
  imageUrl: string;
  imageBlurhash?: string;
  state?: SolvexaState;
  completed?: boolean;
  progressPercent?: number;
};

export type SolvexaCardProps = {
  item: SolvexaContentItem;
  onPress?: (item: SolvexaContentItem) => void;
  /** Also while it is still to come. */
  pressableWhenLocked?: boolean;
};

export const isComingSoon = ({ state }: SolvexaContentItem) => state === 'coming-soon';

export function getCardPress({ item, onPress, pressableWhenLocked = false }: SolvexaCardProps) {
  const isDisabled = !onPress || (isComingSoon(item) && !pressableWhenLocked);
  return { disabled: isDisabled, onPress: () => onPress?.(item) };
}
