import type { ReactNode } from 'react';

import { ImageSubtitle } from '../components/text/image-subtitle';
import type { ImageTextProps } from '../components/text/image-text';
import { IconPlaceholder } from './icon-placeholder';
import { type SampleBlock, SamplePage } from './sample-page';

export const ImageSubtitleSubpage = ({ icon = <IconPlaceholder /> }: { icon?: ReactNode }) => (
  <SamplePage
    intro="A subtitle of the usual size: an icon of 16 points beside a text of 14. For any other size take ImageText, which it is made of. Its props are icon, text, iconPosition and theme."
    component={ImageSubtitle}
    blocks={listBlocks(icon)}
  />
);

const listBlocks = (icon: ReactNode): SampleBlock<ImageTextProps>[] => [
  {
    title: 'Basic Usage',
    parts: [
      { label: 'Default (16pt Icon + 14pt Text, Icon Left)', samples: [{ icon, text: '5 min' }] },
      { label: 'Text Only (No Icon)', samples: [{ text: 'No icon provided' }] },
    ],
  },
  {
    title: 'Icon Position',
    parts: [
      { label: 'Icon Left (Default)', samples: [{ icon, text: '5 min', iconPosition: 'left' }] },
      { label: 'Icon Right', samples: [{ icon, text: 'Completed', iconPosition: 'right' }] },
    ],
  },
  {
    title: 'Theme Variants',
    parts: [
      {
        label: 'Different Themes',
        isRow: true,
        samples: [
          { icon, text: 'Default theme' },
          { icon, text: 'Lavender', theme: 'Lavender' },
          { icon, text: 'Emerald', theme: 'Emerald' },
          { icon, text: 'Coral', theme: 'Coral' },
        ],
      },
    ],
  },
  {
    title: 'Common Use Cases',
    parts: [
      { label: 'Time/Duration', samples: [{ icon, text: '5 min' }] },
      { label: 'Status', samples: [{ icon, text: 'Completed', iconPosition: 'right' }] },
      { label: 'Category/Label', samples: [{ icon, text: 'Featured' }] },
    ],
  },
];
