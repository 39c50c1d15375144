import { type ComponentType, type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ArtworkGallery } from '@/artwork/artwork-gallery';
import { QuizGallery } from './quiz/quiz-gallery';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { useSeparator } from '@/ui/scroll/use-separator';
import { useStyles } from '@/ui/use-styles';

import { AnimationSection } from './animation-section';
import { ButtonSection } from './button-section';
import { Choice } from './choice';
import { ControlSection } from './control-section';
import { CoreGallery } from './core/core-gallery';
import { FieldSection } from './field-section';
import { MentionPage } from './mention-page';
import { OverlaySection } from './overlay-section';
import { PackagePage } from './package-page';
import { PictureSection } from './picture-section';
import { ProgressSection } from './progress-section';
import { RowList } from './row-list';
import { TextSection } from './text-section';
import { TopbarSection } from './topbar-section';

const SCHEMES: ColorScheme[] = ['light', 'dark', 'dark-oled'];
const SHOWS: Record<string, ComponentType> = {
  Kit: KitSections,
  Overlays: OverlaySection,
  Artwork: ArtworkGallery,
  Quiz: QuizGallery,
  Core: CoreGallery,
};
/** These fill the page by themselves. */
const PAGES: Record<string, ComponentType<{ header: ReactElement }>> = { List: RowList, Mentions: MentionPage };
const PACKAGE = 'Package';

/** For developers: what screens are made of, in the colour scheme of choice. */
export function GalleryPage({ onClose }: { onClose: () => void }) {
  const { colorScheme } = useStyles();
  const { scrollY, onScroll } = useSeparator();
  const [show, setShow] = useState('Kit');
  if (show === PACKAGE) return <PackagePage onClose={() => setShow('Kit')} />;
  const Show = SHOWS[show];
  const Page = PAGES[show];
  const choices = (
    <>
      <Choice
        values={SCHEMES}
        chosen={colorScheme}
        onChoose={(scheme) => VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, colorScheme: scheme }))}
      />
      <Choice values={[...Object.keys(SHOWS), ...Object.keys(PAGES), PACKAGE]} chosen={show} onChoose={setShow} />
    </>
  );
  return (
    <ScreenTemplate topbarProps={{ title: 'Components', onClose, scrollY }}>
      {Page ? (
        <Page header={choices} />
      ) : (
        <AnimatedScrollView onScroll={onScroll} scrollEventThrottle={16} contentContainerStyle={styles.content}>
          {choices}
          <Show />
        </AnimatedScrollView>
      )}
    </ScreenTemplate>
  );
}

function KitSections() {
  return (
    <>
      <ButtonSection />
      <ControlSection />
      <FieldSection />
      <TextSection />
      <ProgressSection />
      <PictureSection />
      <AnimationSection />
      <TopbarSection />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.m, paddingBottom: spacing.xxxxl },
});
