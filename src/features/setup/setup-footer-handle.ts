import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';

export type SetupButtonState = 'enabled' | 'disabled' | 'invisible';

/** How scenes and their order change the footer of their page. It stays valid as long as the footer is there. */
export type SetupFooterHandle = {
  /** "invisible" hides the whole footer; any other state brings it back. */
  changeButtonState: (state: SetupButtonState) => void;
  changeButtonText: (text: string) => void;
  /** Of the gradient that fades the scene out above the button. */
  changeGradientState: (state: 'visible' | 'invisible') => void;
  /** "enabled" starts the pulse behind the buttons, in a footer that has one. */
  changePulsatingState: (state: string) => void;
};

const ASSUMED_BOTTOM_INSET = 48;

/** What scenes keep free at their foot. */
export const SETUP_FOOTER_HEIGHT = getPageBottomPaddingAndButtonHeight(ASSUMED_BOTTOM_INSET);
