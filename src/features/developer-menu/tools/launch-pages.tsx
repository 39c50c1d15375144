/*
 * Contains three launch pages that turn typed ids into a navigation. Each keeps its input as text,
 * converts it when the button is pressed, and either shows an alert or opens the target page. The
 * one with three fields leaves the conversion to a separate pure function, which can be tested
 * without rendering. Only the form of an id is checked here, not whether such a story or vote
 * exists.
 */
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useState } from 'react';

import { navigateToStoryPage, navigateToVoteNextStoryWinnerPage } from '@/navigation/page-openers';

import { LaunchForm, NumberField, readNumber } from './launch-form';

const HEADING = 'Navigate to a specific story / chapter';
const WARNING =
  'WARNING: Typing in a wrong story/chapter ID or an invalid slide index might result in a crash / unexpected problems';

export function DeveloperMenuStoryChapterPage() {
  const [story, setStory] = useState('');
  const [chapter, setChapter] = useState('');
  const [slide, setSlide] = useState('');

  function go() {
    const place = readPlace({ story, chapter, slide });
    // A string is an error message and an object is a valid place, so the type of the result
    // decides between alert and navigation.
    if (typeof place === 'string') showSystemAlert({ title: place });
    else void navigateToStoryPage({ props: place });
  }

  return (
    <LaunchForm pageName="bv.DeveloperMenuStoryChapterPage" heading={HEADING} warning={WARNING} onGo={go}>
      <NumberField label="Story ID (from database)" placeholder="1" value={story} onChangeText={setStory} autoFocus />
      <NumberField label="Chapter ID (from database)" placeholder="2" value={chapter} onChangeText={setChapter} />
      <NumberField label="Slide index (by slide.order)" placeholder="3" value={slide} onChangeText={setSlide} />
    </LaunchForm>
  );
}

/**
 * A slide index comes only together with a chapter id, as `readPlace` doesn't build one without
 * the other.
 */
type Place = { storyId: number; chapterId?: number; initialSlideIndex?: number };

/** What the three texts stand for, or what is wrong with them. */
export function readPlace({ story, chapter, slide }: Record<'story' | 'chapter' | 'slide', string>): Place | string {
  const storyId = readNumber(story);
  // The checks run from story to slide, and the first failure is the one reported.
  if (storyId === undefined) return 'Invalid Story Id.';
  // Only truly empty texts count as left out. A single space in the chapter field goes on to the
  // number check and is refused there.
  if (chapter === '' && slide === '') return { storyId };
  const chapterId = readNumber(chapter);
  // Also catches a slide without a chapter: "12", "" and "3" pass the line above because of the
  // slide, and then the empty chapter fails.
  if (chapterId === undefined) return 'Invalid Chapter Id.';
  if (slide === '') return { storyId, chapterId };
  const initialSlideIndex = readNumber(slide);
  // The comparison with undefined lets index 0 through; a test for truth would refuse it.
  return initialSlideIndex === undefined ? 'Invalid Slide index.' : { storyId, chapterId, initialSlideIndex };
}

export function DeveloperMenuUnlockCharacterPage() {
  const [story, setStory] = useState('');

  // Needs just the story id; the fixed `scene` tells the story page where to begin.
  function go() {
    const storyId = readNumber(story);
    if (storyId === undefined) showSystemAlert({ title: 'Invalid Story Id.' });
    else void navigateToStoryPage({ props: { storyId, scene: 'unlock-character' } });
  }

  return (
    <LaunchForm pageName="bv.DeveloperMenuUnlockCharacterPage" heading={HEADING} warning={WARNING} onGo={go}>
      <NumberField label="Story ID (from database)" placeholder="1" value={story} onChangeText={setStory} autoFocus />
    </LaunchForm>
  );
}

export function DeveloperMenuVoteNextStoryWinnerPage() {
  const [vote, setVote] = useState('');

  function go() {
    const voteId = readNumber(vote);
    // As with the other ids, 0 counts as a number here, and only a text without a leading number
    // brings up the alert.
    if (voteId === undefined) showSystemAlert({ title: 'Invalid Vote Id.' });
    else void navigateToVoteNextStoryWinnerPage({ props: { voteId } });
  }

  return (
    <LaunchForm
      pageName="bv.DeveloperMenuVoteNextStoryWinnerPage"
      heading="Navigate to a specific vote winner"
      warning="WARNING: Typing in a wrong vote ID or an invalid slide index might result in a crash / unexpected problems"
      onGo={go}
    >
      <NumberField label="Vote ID (from database)" placeholder="1" value={vote} onChangeText={setVote} autoFocus />
    </LaunchForm>
  );
}
