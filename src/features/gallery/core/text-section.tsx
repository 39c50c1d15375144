import { CoreHtmlRenderer, HeaderTextGroup, SmallTextLabel, useSemanticColors } from '@corvane/core-components';
import { CoreSearchIcon } from '@corvane/core-components/components/icons';

import { GalleryRow, GallerySection } from '../gallery-section';

const HTML = `<h1>The salt road</h1>
<p>For <b>six hundred years</b> the caravans came through here, and <em>nobody</em> wrote down why.
<a href="https://corvane.example">The map</a> says more.</p>
<h3>What they carried</h3>
<ul><li>Salt, in slabs as long as an arm</li><li>Glass beads</li></ul>`;

export function TextSection() {
  const { text } = useSemanticColors();
  return (
    <GallerySection title="Core texts">
      <GalleryRow>
        <SmallTextLabel label="new" />
        <SmallTextLabel label="finished" theme="Emerald" />
      </GalleryRow>
      <HeaderTextGroup
        title="The salt road"
        subtitle="Eleven days"
        subtitleIcon={<CoreSearchIcon />}
        titleColor="#337FBA"
      />
      <CoreHtmlRenderer html={HTML} textColor={text.primary} />
      <CoreHtmlRenderer
        html="<p>In a style of its own, <b>and narrow</b>.</p>"
        contentWidth={200}
        baseStyle={{ fontFamily: 'Lexend-Regular', fontSize: 14, textAlign: 'center', color: text.secondary }}
        tagsStyles={{ b: { fontFamily: 'Lexend-Bold' } }}
      />
    </GallerySection>
  );
}
