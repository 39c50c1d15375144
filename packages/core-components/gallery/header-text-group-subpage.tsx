/*
 * Draws a gallery page for HeaderTextGroup purely from data: no state, no styles and no wrapper
 * component. listBlocks returns blocks of parts, and each sample in a part is a set of props for
 * HeaderTextGroup, which SamplePage receives as the component to draw. The icons are made first
 * and passed in, so the samples share two nodes instead of each building its own. The samples are
 * typed by HeaderTextGroupProps, so a misspelt prop or an unsupported value fails to compile.
 */
import type { ReactNode } from 'react';

import { HeaderTextGroup, type HeaderTextGroupProps } from '../components/text/header-text-group';
import { IconPlaceholder } from './icon-placeholder';
import { type SampleBlock, SamplePage } from './sample-page';

/**
 * Without a given icon there are two placeholders, one at its default size of 20 and one at 24. A
 * given icon fills both roles, and then subtitleIcon and largeIcon are the same node.
 */
export const HeaderTextGroupSubpage = ({ icon }: { icon?: ReactNode }) => (
  <SamplePage
    intro="A title and a subtitle, in either order, as texts or as components of your own. With an icon the subtitle becomes an ImageSubtitle. Its props are title, subtitle, subtitleIcon, subtitleIconPosition, subtitleIconSize, titlePosition, titleVariant, subtitleVariant and theme."
    component={HeaderTextGroup}
    blocks={listBlocks(icon ?? <IconPlaceholder />, icon ?? <IconPlaceholder size={24} />)}
  />
);

/**
 * Samples leave out whatever they want to show the default of: the first has no titlePosition, and
 * 'Default' under the themes has no theme. The prop subtitleIconSize is separate from the size a
 * node was drawn at, so the sample for 24 passes both the larger icon and the number 24, while
 * those for 16 and 20 share one node and differ in the number and the text.
 */
const listBlocks = (subtitleIcon: ReactNode, largeIcon: ReactNode): SampleBlock<HeaderTextGroupProps>[] => [
  {
    title: 'Basic Layout',
    parts: [
      { label: 'Title Above Subtitle (Default)', samples: [{ title: 'Quiz', subtitle: 'The Birth of a Legend' }] },
      {
        label: 'Title Below Subtitle',
        samples: [{ title: 'Quiz', subtitle: 'The Birth of a Legend', titlePosition: 'bottom' }],
      },
      { label: 'Title Only', samples: [{ title: 'Quiz' }] },
      { label: 'Subtitle Only', samples: [{ subtitle: 'The Birth of a Legend' }] },
    ],
  },
  {
    title: 'Subtitle with Icon',
    parts: [
      { label: 'Icon Left (Default)', samples: [{ title: 'Quiz', subtitle: '5 min', subtitleIcon }] },
      {
        label: 'Icon Right',
        samples: [{ title: 'Quiz', subtitle: 'Completed', subtitleIcon, subtitleIconPosition: 'right' }],
      },
      {
        label: 'Different Icon Sizes',
        isRow: true,
        samples: [
          { title: 'Quiz', subtitle: '16pt icon', subtitleIcon, subtitleIconSize: 16 },
          { title: 'Quiz', subtitle: '20pt icon', subtitleIcon, subtitleIconSize: 20 },
          { title: 'Quiz', subtitle: '24pt icon', subtitleIcon: largeIcon, subtitleIconSize: 24 },
        ],
      },
    ],
  },
  {
    title: 'Custom Typography',
    parts: [
      {
        label: 'Custom Title Variant (heading/20-bold)',
        samples: [{ title: 'Custom Title', subtitle: 'Default subtitle', titleVariant: 'heading/20-bold' }],
      },
      {
        label: 'Custom Subtitle Variant (body/14-regular)',
        samples: [{ title: 'Default title', subtitle: 'Custom subtitle', subtitleVariant: 'body/14-regular' }],
      },
      {
        label: 'Both Custom',
        samples: [
          {
            title: 'Custom Title',
            subtitle: 'Custom Subtitle',
            titleVariant: 'heading/20-bold',
            subtitleVariant: 'body/16-semibold',
          },
        ],
      },
    ],
  },
  {
    title: 'Theme Variants',
    parts: [
      {
        label: 'Different Themes',
        isRow: true,
        samples: [
          { title: 'Default', subtitle: 'Uses default theme', subtitleIcon },
          { title: 'Lavender', subtitle: 'Lavender theme', subtitleIcon, theme: 'Lavender' },
          { title: 'Emerald', subtitle: 'Emerald theme', subtitleIcon, theme: 'Emerald' },
        ],
      },
    ],
  },
  {
    title: 'Complex Examples',
    parts: [
      {
        label: 'Title Below with Icon Right',
        samples: [
          {
            title: 'Quiz Title',
            subtitle: '5 min',
            subtitleIcon,
            subtitleIconPosition: 'right',
            titlePosition: 'bottom',
          },
        ],
      },
      {
        label: 'All Custom Props',
        samples: [
          {
            title: 'Important',
            subtitle: 'Read carefully',
            subtitleIcon: largeIcon,
            subtitleIconPosition: 'left',
            subtitleIconSize: 24,
            titlePosition: 'top',
            titleVariant: 'heading/20-bold',
            subtitleVariant: 'body/16-semibold',
            theme: 'Coral',
          },
        ],
      },
    ],
  },
];
