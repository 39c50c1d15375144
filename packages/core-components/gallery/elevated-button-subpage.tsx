/*
 * Draws a gallery page for ElevatedButton out of data. listBlocks describes the samples as plain
 * props grouped into blocks and parts, and SamplePage receives them together with SampleButton,
 * the component meant to draw them. SampleButton passes a sample's props on to ElevatedButton and
 * adds the one thing data can't express: a loading state that starts on a press and ends on a
 * timer. That state lives in each SampleButton, so pressing one sample leaves the others as they
 * are.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';

import { ElevatedButton, type ElevatedButtonProps } from '../components/buttons/elevated-button';
import { IconPlaceholder } from './icon-placeholder';
import { type SampleBlock, SamplePage } from './sample-page';

/**
 * In milliseconds. The samples named 'Tap to load 2s' state this length in their text, so 2000 and
 * those labels have to change together.
 */
const LOADING_MS = 2000;

/**
 * The extra flag belongs to the gallery alone. SampleButton takes it out of the props before they
 * reach ElevatedButton.
 */
type Sample = ElevatedButtonProps & { loadsWhenPressed?: boolean };

/**
 * Gives samples that don't load a handler that does nothing.
 */
const press = () => {};

/**
 * A given icon is used as it is in both places, so the sizes 20 and 24 apply to the placeholders
 * alone. The fallback is taken for null and undefined, not for other empty values such as false.
 */
export const ElevatedButtonSubpage = ({ icon }: { icon?: ReactNode }) => (
  <SamplePage
    intro="The main button. It is primary on the colour of actions, secondary, tertiary or destructive, and holds a label, an icon or both. Its props are variant, icon, isFullWidth, disabled, theme and onPress."
    component={SampleButton}
    blocks={listBlocks(icon ?? <IconPlaceholder size={20} />, icon ?? <IconPlaceholder size={24} />)}
  />
);

/** Some samples load for a while after a press. */
function SampleButton({ loadsWhenPressed, ...props }: Sample) {
  // Kept in a ref because the id must survive renders but shouldn't cause one. It is undefined
  // until the first press.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setIsLoading] = useState(false);
  // The empty dependency list makes the cleanup run on unmount, not after each change of
  // isLoading, which would cancel the timer just started. It reads timer.current at that moment
  // and so gets the latest id; with no press so far, clearTimeout(undefined) does nothing.
  useEffect(() => () => clearTimeout(timer.current), []);

  // A press at 0 ms turns loading on, and the timer turns it off at about 2000 ms.
  function load() {
    setIsLoading(true);
    timer.current = setTimeout(() => setIsLoading(false), LOADING_MS);
  }

  // This return has to stay below the hooks, which must run in the same order on every render.
  // Here the spread comes last, so a sample's own onPress would win over the empty one, and a
  // fixed isLoading: true passes straight through.
  if (!loadsWhenPressed) return <ElevatedButton onPress={press} {...props} />;
  // Here the order is reversed: the state and load come after the spread, so they override any
  // isLoading or onPress in the sample.
  return <ElevatedButton {...props} isLoading={isLoading} onPress={load} />;
}

type VariantTexts = Pick<Sample, 'variant'> & {
  title: string;
  description: string;
  /**
   * The short text serves both the plain and the icon sample; the long one is shown at full width.
   */
  texts: [short: string, long: string];
  /** Stands beside an icon. */
  wide?: string;
  /**
   * The text on the disabled button, not the boolean prop of the same name that createBlock sets
   * beside it.
   */
  disabled: string;
};

/**
 * The primary and theme blocks are written out, since the primary one has loading parts and a
 * disabled sample with an icon that the others lack. The remaining variants share one shape and go
 * through createBlock.
 */
const listBlocks = (icon: ReactNode, largeIcon: ReactNode): SampleBlock<Sample>[] => {
  // With no children there is no text to read out, so the aria-label names the button for screen
  // readers.
  const iconOnly = { icon: largeIcon, 'aria-label': 'Icon only' };
  // Without a wide text the 'Icon + Text' part holds one sample instead of two, as for tertiary:
  // the conditional spreads an empty array.
  const createBlock = ({ variant, title, description, texts, wide, disabled }: VariantTexts): SampleBlock<Sample> => ({
    title: `Elevated Buttons - ${title}`,
    description,
    parts: [
      {
        label: 'Text Only',
        samples: [
          { variant, children: texts[0] },
          { variant, children: texts[1], isFullWidth: true },
        ],
      },
      { label: 'Icon Only (Circular)', samples: [{ variant, ...iconOnly }] },
      {
        label: 'Icon + Text',
        samples: [
          { variant, children: texts[0], icon },
          ...(wide ? [{ variant, children: wide, icon, isFullWidth: true }] : []),
        ],
      },
      {
        label: 'Disabled State',
        samples: [
          { variant, children: disabled, disabled: true },
          { variant, ...iconOnly, disabled: true },
        ],
      },
    ],
  });
  // The primary samples name no variant and so show what ElevatedButton does by default. In the
  // loading part, two samples set secondary and destructive themselves.
  return [
    {
      title: 'Elevated Buttons - Primary',
      description: 'Default primary variant with CTA colors',
      parts: [
        {
          label: 'Text Only',
          samples: [{ children: 'Listen' }, { children: 'Full Width Button', isFullWidth: true }],
        },
        { label: 'Icon Only (Circular)', samples: [iconOnly] },
        {
          label: 'Icon + Text',
          samples: [
            { children: 'Listen', icon },
            { children: 'Share this story', icon, isFullWidth: true },
          ],
        },
        {
          label: 'Disabled State',
          samples: [
            { children: 'Disabled Button', disabled: true },
            { children: 'Disabled with Icon', icon, disabled: true },
            { ...iconOnly, disabled: true },
          ],
        },
        {
          label: 'Loading State',
          samples: [
            { children: 'Always Loading', isLoading: true, isFullWidth: true },
            { children: 'Tap to load 2s', isFullWidth: true, loadsWhenPressed: true },
            { children: 'Tap to load 2s', icon, isFullWidth: true, loadsWhenPressed: true },
            { children: 'Loading with Icon', icon, isLoading: true },
            { children: 'Secondary Loading', variant: 'secondary', isLoading: true },
            { children: 'Destructive Loading', variant: 'destructive', isLoading: true },
          ],
        },
        {
          isRow: true,
          samples: [
            { ...iconOnly, isLoading: true },
            { ...iconOnly, loadsWhenPressed: true },
            { ...iconOnly, variant: 'secondary', isLoading: true },
          ],
        },
      ],
    },
    createBlock({
      variant: 'secondary',
      title: 'Secondary',
      description: 'Surface background with CTA text color',
      texts: ['Listen', 'Full Width Button'],
      wide: 'Download',
      disabled: 'Disabled Button',
    }),
    createBlock({
      variant: 'destructive',
      title: 'Destructive',
      description: 'Red/destructive color for dangerous actions',
      texts: ['Delete', 'Delete Account'],
      wide: 'Delete All Data',
      disabled: 'Disabled Delete',
    }),
    createBlock({
      variant: 'tertiary',
      title: 'Tertiary',
      description: 'White pill with cta-primary 2px outline and glyph (alias: flat)',
      texts: ['Listen', 'Full Width Button'],
      disabled: 'Disabled Button',
    }),
    {
      title: 'Elevated Buttons - Custom Themes',
      description: 'Buttons with different color themes',
      parts: [
        {
          samples: [
            { children: 'Lavender Theme', theme: 'Lavender', icon },
            { children: 'Emerald Theme', theme: 'Emerald', icon },
            { children: 'Orange Theme', theme: 'Orange', icon },
          ],
        },
      ],
    },
  ];
};
