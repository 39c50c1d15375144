export type StoryScene =
  | 'story-info'
  | 'chapter-introduction'
  | 'slides'
  | 'quizzes-intro'
  | 'quizzes'
  | 'chapter-finish'
  | 'continue-next-chapter'
  | 'boss-battle-intro'
  | 'boss-battle'
  | 'boss-battle-results'
  | 'unlock-character';

/** The scene on screen. Its index is −1 while the running list of scenes lacks it. */
export type CurrentScene = {
  index: number;
  scene: StoryScene;
  /** Where the slides start; their first one when absent. */
  initialSlide?: number;
};
