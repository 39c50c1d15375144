import { fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { setOverlayController } from '@/foundation/controller-slots';
import { navigateToSettingsPage, navigateToVoteNextStoryWinnerPage } from '@/navigation/navigation';
import { fakeServer } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { createCharacter } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { VoteNextStoryWinnerPage } from './vote-next-story-winner-page';

jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

const choices = [10, 30, undefined, 20].map((votes, id) => ({
  id,
  votes,
  upcoming_story: { main_character: createCharacter(id, `Candidate with ${votes}`) },
}));

test('the winner shows, and "Notify me" closes this page alone, however often it is pressed', async () => {
  jest.useFakeTimers();
  const showToast = jest.fn();
  setOverlayController({ showToast, dismissOverlay() {} } as never);
  fakeServer({
    'GET /v1/upcoming_story_vote/5/': () => ({ body: { upcoming_story_vote: { label: 'Who was it?', choices } } }),
  });
  const Page = (props: { voteId: number }) => (
    <WithStore>
      <VoteNextStoryWinnerPage {...props} />
    </WithStore>
  );
  await openHome({ 'bv.VoteNextStoryWinnerPage': Page });
  await go(() => navigateToSettingsPage());

  for (const leavesAtOnce of [false, true]) {
    await go(() => navigateToVoteNextStoryWinnerPage({ props: { voteId: 5 } }));
    screen.getByAltText('Candidate with 30');
    const notify = screen.getByRole('button', { name: 'Notify me' });
    fireEvent.click(notify);
    fireEvent.click(notify);
    await wait(200);
    expect(showToast).toHaveBeenCalledTimes(leavesAtOnce ? 2 : 1);
    if (leavesAtOnce) await go(() => router.back());
    await wait(4000);
    expect(screen.queryByText('Notify me')).toBeNull();
    expect(getPlainPages()).toEqual(['Home', 'Settings']);
  }
  jest.useRealTimers();
});
