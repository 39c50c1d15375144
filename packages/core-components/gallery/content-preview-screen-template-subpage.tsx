import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElevatedButton } from '../components/buttons/elevated-button';
import { CoreText } from '../components/core-text';
import { ContentPreviewScreenTemplate } from '../components/templates/content-preview-screen-template';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { radius, spacing } from '../tokens/spacing';
import { Block, Frame, Note } from './sample-page';

type TemplateProps = ComponentProps<typeof ContentPreviewScreenTemplate>;

const doNothing = () => {};

/** The template in screens small enough to compare. */
export function ContentPreviewScreenTemplateSubpage() {
  const { styles } = useStyles(createStyles);
  return (
    <Frame intro="A screen whose content scrolls beneath a header and a footer. Both are optional. The content keeps clear of them by their measured heights.">
      <Screen title="Basic Usage (No Header/Footer)">
        <Content
          lines={['This is scrollable content without header or footer.', 'Scroll down to see more content...']}
          item="Content item"
          count={10}
        />
      </Screen>
      <Screen title="With Header Only" header={<Header title="Screen Title" subtitle="Subtitle or description" />}>
        <Content lines={['The content begins below the header.']} item="Scrollable item" count={8} />
      </Screen>
      <Screen title="With Footer Only" footer={<Footer primary="Save" />}>
        <Content lines={['The content ends above the footer.']} item="Scrollable item" count={8} />
      </Screen>
      <Screen
        title="With Header and Footer"
        header={<Header title="Complete Screen" subtitle="Header and footer example" />}
        footer={<Footer primary="Continue" secondary="Cancel" />}
      >
        <CoreText variant="body/16-regular">Full screen template with header and footer.</CoreText>
        <Note>Both ends of the content keep clear of them.</Note>
        <Items item="Scrollable content item" count={12} />
      </Screen>
      <Screen
        title="Custom Styles"
        header={<Header title="Custom Styled" />}
        headerStyle={styles.header}
        footer={<Footer primary="Styled Button" />}
        footerStyle={styles.footer}
        contentStyle={styles.content}
      >
        <Content
          lines={['This example shows custom styling for header, content, and footer.']}
          item="Custom styled content"
          count={5}
        />
      </Screen>
    </Frame>
  );
}

function Screen({ title, ...props }: TemplateProps & { title: string }) {
  const { styles } = useStyles(createStyles);
  return (
    <Block title={title} gap={spacing['spacing-16']}>
      <View style={styles.screen}>
        <ContentPreviewScreenTemplate {...props} />
      </View>
    </Block>
  );
}

const Header = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View style={{ gap: spacing['spacing-4'] }}>
    <CoreText variant="heading/24-bold">{title}</CoreText>
    {subtitle && <Note>{subtitle}</Note>}
  </View>
);

const Footer = ({ primary, secondary }: { primary: string; secondary?: string }) => (
  <View style={{ flexDirection: 'row', gap: spacing['spacing-12'] }}>
    <ElevatedButton onPress={doNothing}>{primary}</ElevatedButton>
    {secondary && (
      <ElevatedButton variant="secondary" onPress={doNothing}>
        {secondary}
      </ElevatedButton>
    )}
  </View>
);

const Content = ({ lines, ...items }: { lines: string[]; item: string; count: number }): ReactNode => (
  <View style={{ gap: spacing['spacing-8'], padding: spacing['spacing-16'] }}>
    {lines.map((line) => (
      <CoreText key={line} variant="body/16-regular">
        {line}
      </CoreText>
    ))}
    <Items {...items} />
  </View>
);

const Items = ({ item, count }: { item: string; count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <CoreText key={index} variant="body/14-regular">
      {item} {index + 1}
    </CoreText>
  ));

const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    screen: {
      height: 400,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.text.secondary,
      borderRadius: radius['radius-card'],
    },
    header: { borderBottomWidth: 2, borderBottomColor: colors.cta.primary },
    footer: { borderTopWidth: 2, borderTopColor: colors.cta.primary },
    content: { backgroundColor: colors.surface.selected },
  });
