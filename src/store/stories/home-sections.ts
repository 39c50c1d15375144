import type { HomeSectionReply } from '@corvane/contract/home';
import { Path } from '@corvane/contract/path';
import { readList } from '@corvane/contract/read';
import { Collection, Story, UpcomingStory } from '@corvane/contract/story';
import { VoteItem } from '@corvane/contract/vote';

import { reportBadReply } from '@/api/report-bad-reply';

import { normalizeMetaRequest, type PageMeta } from '../users/user-normalisers';

type SectionTexts = {
  id?: string | number;
  title?: string;
  label?: string;
  subtitle?: string;
  description?: string;
  link?: string;
  meta?: PageMeta;
  destinationPath?: string;
};

type SectionObjects =
  | { type: 'stories-small' | 'stories-large' | 'chapters-large'; objects: Story[] }
  | { type: 'upcoming-stories-small'; objects: AnnouncedStory[] }
  | { type: 'collections-large' | 'collections-small'; objects: Collection[] }
  | {
      type: 'upcoming-story-vote-small' | 'upcoming-story-vote-start-small' | 'upcoming-story-vote-results-small';
      objects: VoteItem[];
    }
  | { type: 'paths-large'; objects: Path[] }
  // A later server may send types that this version can't draw.
  | { type?: string; objects: never[] };

/** One row of the home feed. */
export type HomeSection = SectionTexts & SectionObjects;

/** A story that is to come, with empty texts where none is written yet. */
export type AnnouncedStory = Story & Pick<UpcomingStory, 'release_date'>;

type Content = { stories: Story[]; collections: Collection[]; upcomingStories: AnnouncedStory[] };

/** The feed as the home screen draws it, and all content in it for the store. */
export function normalizeSectionsApiResponse({
  sectionsApiResponse,
}: {
  sectionsApiResponse?: (HomeSectionReply | null)[];
}) {
  const sections = (sectionsApiResponse ?? []).map((objectSection) =>
    normalizeSectionSimpleApiResponse({ objectSection }),
  );
  return {
    sections: sections.map(({ section }) => section),
    stories: sections.flatMap(({ stories }) => stories),
    collections: sections.flatMap(({ collections }) => collections),
    upcomingStories: sections.flatMap(({ upcomingStories }) => upcomingStories),
  };
}

export function normalizeSectionSimpleApiResponse({ objectSection }: { objectSection: HomeSectionReply | null }) {
  const { section, content } = objectSection ? readSection(objectSection) : { section: { objects: [] }, content: {} };
  return { section, stories: [], collections: [], upcomingStories: [], paths: [], ...content };
}

function readSection(reply: HomeSectionReply): { section: HomeSection; content: Partial<Content> } {
  const texts: SectionTexts = {
    id: reply.id,
    title: reply.title ?? undefined,
    label: reply.label ?? undefined,
    subtitle: reply.subtitle ?? undefined,
    description: reply.description ?? undefined,
    link: reply.link ?? undefined,
    meta: reply.meta ? normalizeMetaRequest(reply.meta) : undefined,
    destinationPath: reply.destination_path ?? undefined,
  };
  const { type } = reply;
  switch (type) {
    case 'stories-small':
    case 'stories-large':
    case 'chapters-large': {
      const stories = readList(Story, reply.objects, reportBadReply);
      return { section: { ...texts, type, objects: stories }, content: { stories } };
    }
    case 'upcoming-stories-small': {
      const upcomingStories = normalizeUpcomingStories(readList(UpcomingStory, reply.objects, reportBadReply));
      return { section: { ...texts, type, objects: upcomingStories }, content: { upcomingStories } };
    }
    case 'collections-large':
    case 'collections-small': {
      const content = normalizeCollectionsSectionApiResponse(readList(Collection, reply.objects, reportBadReply));
      return { section: { ...texts, type, objects: content.collections }, content };
    }
    case 'upcoming-story-vote-small':
    case 'upcoming-story-vote-start-small':
    case 'upcoming-story-vote-results-small':
      return { section: { ...texts, type, objects: readList(VoteItem, reply.objects, reportBadReply) }, content: {} };
    case 'paths-large':
      return { section: { ...texts, type, objects: readList(Path, reply.objects, reportBadReply) }, content: {} };
    default:
      return { section: { ...texts, type, objects: [] }, content: {} };
  }
}

const NO_TEXTS = { title: '', subtitle: '', image_url: '', time_period: '', location: '', description_html: '' };

export const normalizeUpcomingStories = (upcomingStories: UpcomingStory[]): AnnouncedStory[] =>
  upcomingStories.map((story) => ({ ...NO_TEXTS, ...story, chapters: [] }));

export const normalizeCollectionsSectionApiResponse = (collections: Collection[] = []) => ({
  stories: collections.flatMap(({ stories }) => stories ?? []),
  collections: collections.map((collection) => ({ ...collection })),
});
