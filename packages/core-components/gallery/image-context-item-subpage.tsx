/*
 * Draws a gallery page for ImageContextItem from data, with SamplePage receiving the component and
 * the blocks of props to show. Unlike a list built from ready icons, listBlocks takes a function
 * that makes an icon for a size, because the samples need left components at 32, 40 and 48 as well
 * as a small subtitle icon. It also exports the sentence used as the subtitle of the bottom bar
 * sample, so that other code can show the same words.
 */
import type { ReactNode } from 'react';

import { ImageContextItem, type ImageContextItemProps } from '../components/list-items/image-context-item';
import { IconPlaceholder } from './icon-placeholder';
import { type SampleBlock, SamplePage } from './sample-page';

/** What the sample bar says beneath its title. */
export const SAMPLE_CONTEXT = 'Your progress is kept on this phone';

/**
 * The function passed to listBlocks ignores the size when an icon is given and returns that same
 * node every time. Just the placeholder follows the size, so with a given icon the size samples
 * differ through the props leftComponentSize and subtitleIconSize alone.
 */
export const ImageContextItemSubpage = ({ icon }: { icon?: ReactNode }) => (
  <SamplePage
    intro="An icon, a picture or an avatar beside a HeaderTextGroup, in the colour of its text: for bottom bars, lists and cards. Its props are leftComponent, title, subtitle, subtitleIcon, subtitleIconPosition, subtitleIconSize, titlePosition, titleVariant, subtitleVariant, theme, leftComponentSize and gap."
    component={ImageContextItem}
    blocks={listBlocks((size) => icon ?? <IconPlaceholder size={size} />)}
  />
);

/**
 * draw is an ordinary function called while the page renders, not a component, so it must not use
 * hooks. The blocks are built anew on each render of the page, which keeps them in step with the
 * icon prop.
 */
function listBlocks(draw: (size: number) => ReactNode): SampleBlock<ImageContextItemProps>[] {
  // Shared by the samples that don't vary the left size. Its 32 matches the leftComponentSize of
  // the sample labelled 'Default size'; a sample with another size calls draw again.
  const leftComponent = draw(32);
  // One node for all subtitle icons, drawn at 16. The samples for 16, 20 and 24 reuse it and
  // change subtitleIconSize, not the node.
  const subtitleIcon = draw(16);
  // Where a sample changes the left size, the number appears twice and both must agree: draw(48)
  // makes the placeholder and leftComponentSize: 48 tells the item. The subtitle icon sizes are
  // mapped from a list instead, so 20 yields the text '20pt' and subtitleIconSize 20 from one
  // value. Samples that spell out a default, such as titlePosition 'top' or gap 8, are there to
  // stand beside the variations.
  return [
    {
      title: 'Basic Layout',
      parts: [
        {
          label: 'With Title and Subtitle (Default)',
          samples: [{ leftComponent, title: 'Quiz', subtitle: 'The Birth of a Legend' }],
        },
        { label: 'Title Only (No Subtitle)', samples: [{ leftComponent, title: 'Quiz' }] },
        { label: 'Subtitle Only (No Title)', samples: [{ leftComponent, subtitle: 'The Birth of a Legend' }] },
      ],
    },
    {
      title: 'Title Position',
      parts: [
        {
          label: 'Title Above Subtitle (Default)',
          samples: [{ leftComponent, title: 'Quiz', subtitle: 'The Birth of a Legend', titlePosition: 'top' }],
        },
        {
          label: 'Title Below Subtitle',
          samples: [{ leftComponent, title: 'Quiz', subtitle: 'The Birth of a Legend', titlePosition: 'bottom' }],
        },
      ],
    },
    {
      title: 'Subtitle with Icon',
      parts: [
        {
          label: 'Subtitle Icon Left (Default)',
          samples: [{ leftComponent, title: 'Quiz', subtitle: '5 min', subtitleIcon }],
        },
        {
          label: 'Subtitle Icon Right',
          samples: [
            { leftComponent, title: 'Quiz', subtitle: 'Completed', subtitleIcon, subtitleIconPosition: 'right' },
          ],
        },
        {
          label: 'Different Subtitle Icon Sizes',
          isRow: true,
          samples: [16, 20, 24].map((size) => ({
            leftComponent,
            title: 'Quiz',
            subtitle: `${size}pt`,
            subtitleIcon,
            subtitleIconSize: size,
          })),
        },
      ],
    },
    {
      title: 'Left Component Sizes',
      parts: [
        {
          label: 'Different Sizes',
          isRow: true,
          samples: [
            { leftComponent, title: '32pt', subtitle: 'Default size', leftComponentSize: 32 },
            { leftComponent: draw(40), title: '40pt', subtitle: 'Medium size', leftComponentSize: 40 },
            { leftComponent: draw(48), title: '48pt', subtitle: 'Large size', leftComponentSize: 48 },
          ],
        },
      ],
    },
    {
      title: 'Custom Gaps',
      parts: [
        {
          label: 'Different Gap Sizes',
          isRow: true,
          samples: [
            { leftComponent, title: 'Gap 8', subtitle: 'Default', gap: 8 },
            { leftComponent, title: 'Gap 12', subtitle: 'Medium', gap: 12 },
            { leftComponent, title: 'Gap 16', subtitle: 'Large', gap: 16 },
          ],
        },
      ],
    },
    {
      title: 'Custom Typography',
      parts: [
        {
          label: 'Custom Title Variant (heading/20-bold)',
          samples: [
            { leftComponent, title: 'Custom Title', subtitle: 'Default subtitle', titleVariant: 'heading/20-bold' },
          ],
        },
        {
          label: 'Custom Subtitle Variant (body/14-regular)',
          samples: [
            { leftComponent, title: 'Default title', subtitle: 'Custom subtitle', subtitleVariant: 'body/14-regular' },
          ],
        },
        {
          label: 'Both Custom',
          samples: [
            {
              leftComponent,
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
            { leftComponent, title: 'Default', subtitle: 'Default theme' },
            { leftComponent, title: 'Lavender', subtitle: 'Lavender theme', theme: 'Lavender' },
            { leftComponent, title: 'Emerald', subtitle: 'Emerald theme', theme: 'Emerald' },
          ],
        },
      ],
    },
    {
      title: 'Complex Examples',
      parts: [
        {
          label: 'All Custom Props',
          samples: [
            {
              leftComponent: draw(40),
              title: 'Important Information',
              subtitle: 'Read carefully',
              subtitleIcon,
              subtitleIconPosition: 'left',
              subtitleIconSize: 20,
              titlePosition: 'top',
              titleVariant: 'heading/20-bold',
              subtitleVariant: 'body/16-semibold',
              leftComponentSize: 40,
              gap: 12,
              theme: 'Coral',
            },
          ],
        },
        {
          label: 'Bottom Bar Context (Common Use Case)',
          samples: [{ leftComponent, title: 'Important Information', subtitle: SAMPLE_CONTEXT }],
        },
        {
          label: 'List Item (Common Use Case)',
          samples: [{ leftComponent, title: 'Quiz', subtitle: '5 min', subtitleIcon }],
        },
      ],
    },
  ];
}
