import {
  BackButton,
  CardGrid,
  CardRow,
  CoreCornerCard,
  CoreDashedCard,
  CoreDivider,
  CoreHomeHeader,
  CoreSectionDivider,
  CoreText,
  HorizontalDelimiter,
  ImageContextItem,
  NavigationHeader,
  NumberedDataCard,
  Section,
  SectionTitleGroup,
  SettingsListItem,
} from '@corvane/core-components';
import { BookScanIcon, CoreCaretRightIcon, CoreSearchIcon } from '@corvane/core-components/components/icons';

import { GalleryRow, GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';
import { AlwaysLight } from './always-light';

const LOGO = { uri: SAMPLE_PICTURE };
const nothing = () => {};
const right = { icon: <CoreCaretRightIcon /> };

/** What a page is laid out with. */
export function CardSection() {
  return (
    <>
      <ListItems />
      <Cards />
      <Headers />
    </>
  );
}

const ListItems = () => (
  <GallerySection title="Core list items">
    <SettingsListItem
      left={{ icon: <BookScanIcon /> }}
      textGroup={{ title: 'Reading', subtitle: 'Text size and voice' }}
      right={right}
      onPress={nothing}
    />
    <SettingsListItem
      left={{ icon: <CoreSearchIcon />, iconColor: '#337FBA', variant: 'transparent' }}
      textGroup={{ title: 'Search', titleColor: '#337FBA' }}
      right={right}
      theme="Emerald"
    />
    <SettingsListItem textGroup={{ title: 'Not for guests' }} right={right} onPress={nothing} disabled />
    <GalleryRow>
      <ImageContextItem leftComponent={<BookScanIcon />} title="Twelve" subtitle="stories read" />
      <ImageContextItem
        leftComponent={<BookScanIcon />}
        leftComponentSize={48}
        gap={0}
        title="Twelve"
        subtitle="Stories read"
        subtitleIcon={<CoreSearchIcon />}
        subtitleIconPosition="right"
        titlePosition="bottom"
        theme="Emerald"
      />
    </GalleryRow>
  </GallerySection>
);

const Cards = () => (
  <GallerySection title="Core cards">
    <SectionTitleGroup label="This week" title="What you have read" subtitle="Seven days in figures" />
    <SectionTitleGroup title="In a colour" customTitleColor="#337FBA" theme="Emerald" />
    <Section>
      <CardGrid>
        <CardRow>
          <NumberedDataCard label="Stories" description="12" icon={<BookScanIcon size={32} />} />
          <NumberedDataCard label="Years" description="1,204,000,000" theme="Emerald" />
        </CardRow>
        <NumberedDataCard label="Longest" description={<CoreText variant="body/16-regular">The salt road</CoreText>} />
      </CardGrid>
    </Section>
    <AlwaysLight>
      <CoreCornerCard
        title="A card with a corner"
        content="And a few words on it."
        icon={<CoreSearchIcon size={20} />}
      />
      <CoreDashedCard title="A dashed card">
        <CoreText variant="body/16-regular">Room for something to come.</CoreText>
      </CoreDashedCard>
    </AlwaysLight>
  </GallerySection>
);

const Headers = () => (
  <GallerySection title="Core headers and dividers">
    <NavigationHeader
      left={<BackButton />}
      middle={{ type: 'section-title', props: { title: 'A title', label: 'Above it' } }}
    />
    <NavigationHeader middle={{ type: 'header-text', props: { title: 'A title', subtitle: 'Below it' } }} />
    <NavigationHeader
      right={<BackButton />}
      middle={{
        type: 'context-item',
        props: { image: LOGO, background: 'underground', textGroup: { title: 'The salt road' } },
      }}
      theme="Emerald"
    />
    <CoreHomeHeader logo={LOGO} backgroundColor="#337FBA" />
    <CoreSectionDivider />
    <CoreSectionDivider showMiddleElement color="#337FBA" />
    <CoreDivider label="or" />
    <HorizontalDelimiter />
  </GallerySection>
);
