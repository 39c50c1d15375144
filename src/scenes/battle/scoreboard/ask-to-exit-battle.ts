/*
 * Opens an alert page that asks whether to leave a battle, and runs the caller's exitBattle only
 * from its action button. The description depends on where the battle was started. The promise or
 * other result of the navigation is dropped, so callers can't wait for an answer.
 */
import { navigateToBossBattleAlertPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import type { RichDescriptionRun } from '@/ui/templates/alert/alert-description';

const { title, descriptionMultiplayer, descriptionPro } = PAGES_STRINGS['bv.StoryPage'].bossBattleExit;

/**
 * A caller may pass a larger object, as the scoreboard does with its whole match; just these two
 * fields are read.
 */
type ExitOptions = { isFromBattleScene: boolean; exitBattle: () => void };

/** The match goes on while the question is open. */
export const askToExitBattle = ({ isFromBattleScene, exitBattle }: ExitOptions) =>
  void navigateToBossBattleAlertPage({
    props: {
      title,
      titleType: 'heading-24-semi-bold',
      removeHeaderPadding: true,
      richDescription: getRichDescription(isFromBattleScene),
      descriptionTextAlign: 'left',
      destructiveActionButtonText: ACTIONS_STRINGS.exit,
      cancelButtonText: ACTIONS_STRINGS.cancel,
      onActionPress: exitBattle,
      forcedColorScheme: 'light',
    },
  });

function getRichDescription(isFromBattleScene: boolean): RichDescriptionRun[] {
  const { part1, part2 } = isFromBattleScene ? descriptionMultiplayer : descriptionPro;
  // The full stop is a run of its own, so that it stays regular after the semi-bold part2.
  return [
    { text: part1, type: 'subtext-14-regular' },
    { text: part2, type: 'subtext-14-semi-bold' },
    { text: '.', type: 'subtext-14-regular' },
  ];
}
