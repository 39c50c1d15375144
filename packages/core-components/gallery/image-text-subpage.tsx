import type { ReactNode } from 'react';

import { ImageText, type ImageTextProps } from '../components/text/image-text';
import { useSemanticColors } from '../hooks/use-theme';
import type { SemanticTokens } from '../tokens/semantic-tokens';
import { IconPlaceholder } from './icon-placeholder';
import { type SampleBlock, SamplePage } from './sample-page';

export function ImageTextSubpage({ icon }: { icon?: ReactNode }) {
  const colors = useSemanticColors();
  return (
    <SamplePage
      intro="An icon or a picture beside a text, on either side, with the gap and the look of your choice. The icon takes the text's colour. Its props are icon, text, iconPosition, variant, theme, gap, style and textStyle."
      component={ImageText}
      blocks={listBlocks(icon ?? <IconPlaceholder />, icon ?? <IconPlaceholder size={24} />, colors)}
    />
  );
}

const listBlocks = (icon: ReactNode, largeIcon: ReactNode, colors: SemanticTokens): SampleBlock<ImageTextProps>[] => [
  {
    title: 'Basic Usage',
    parts: [
      { label: 'With Icon (Default)', samples: [{ icon, text: '5 min' }] },
      { label: 'Text Only (No Icon)', samples: [{ text: 'No icon provided' }] },
    ],
  },
  {
    title: 'Icon Position',
    parts: [
      { label: 'Icon Left (Default)', samples: [{ icon, text: 'Left icon', iconPosition: 'left' }] },
      { label: 'Icon Right', samples: [{ icon, text: 'Right icon', iconPosition: 'right' }] },
    ],
  },
  {
    title: 'Custom Typography Variants',
    parts: [
      {
        label: 'Different Variants',
        isRow: true,
        samples: (['body/14-regular', 'body/16-semibold', 'heading/20-bold'] as const).map((variant) => ({
          icon,
          text: variant,
          variant,
        })),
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
          { icon, text: 'Gap 4', gap: 4 },
          { icon, text: 'Gap 8 (default)', gap: 8 },
          { icon, text: 'Gap 12', gap: 12 },
          { icon, text: 'Gap 16', gap: 16 },
        ],
      },
    ],
  },
  {
    title: 'Custom Text Styles',
    parts: [
      {
        label: 'Custom Text Color',
        samples: [{ icon, text: 'Custom color text', textStyle: { color: colors.success.primary } }],
      },
      { label: 'Custom Font Weight', samples: [{ icon, text: 'Bold text', textStyle: { fontWeight: 'bold' } }] },
      { label: 'Custom Font Size', samples: [{ icon, text: 'Large text', textStyle: { fontSize: 20 } }] },
    ],
  },
  {
    title: 'Theme Variants',
    parts: [
      {
        label: 'Different Themes',
        isRow: true,
        samples: [
          { icon, text: 'Default' },
          { icon, text: 'Lavender', theme: 'Lavender' },
          { icon, text: 'Emerald', theme: 'Emerald' },
          { icon, text: 'Coral', theme: 'Coral' },
        ],
      },
    ],
  },
  {
    title: 'Complex Examples',
    parts: [
      {
        label: 'Icon Right + Custom Variant + Gap',
        samples: [{ icon, text: 'Next', iconPosition: 'right', variant: 'heading/16-semibold', gap: 12 }],
      },
      {
        label: 'All Custom Props',
        samples: [
          {
            icon: largeIcon,
            text: 'Important',
            iconPosition: 'left',
            variant: 'heading/20-bold',
            gap: 16,
            textStyle: { color: colors.destructive.primary },
            theme: 'Coral',
          },
        ],
      },
      {
        label: 'With Container Styles',
        samples: [
          {
            icon,
            text: 'Padded container',
            style: { padding: 12, borderRadius: 8, backgroundColor: colors.surface.underground },
          },
        ],
      },
    ],
  },
  {
    title: 'Common Use Cases',
    parts: [
      { label: 'Button Label with Icon', samples: [{ icon, text: 'Continue', variant: 'body/16-semibold' }] },
      { label: 'List Item', samples: [{ icon, text: 'Settings', variant: 'body/16-regular' }] },
      {
        label: 'Status Indicator',
        samples: [{ icon, text: 'Completed', iconPosition: 'right', variant: 'body/14-semibold' }],
      },
    ],
  },
];
