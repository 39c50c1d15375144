import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { spacing } from '../tokens/spacing';

/** Samples of one component, each the props that it gets. */
export type SampleBlock<Props> = {
  title: string;
  description?: string;
  parts: { label?: string; isRow?: boolean; samples: Props[] }[];
};

type SamplePageProps<Props> = { intro: string; component: ComponentType<Props>; blocks: SampleBlock<Props>[] };

/** What a component is for, and how it looks in all its forms. */
export const SamplePage = <Props extends object>({ intro, component: Sample, blocks }: SamplePageProps<Props>) => (
  <Frame intro={intro}>
    {blocks.map(({ title, description, parts }) => (
      <Block key={title} title={title} description={description}>
        {parts.map(({ label, isRow, samples }, index) => (
          <Part key={index} label={label} isRow={isRow}>
            {samples.map((props, sample) => (
              <Sample key={sample} {...props} />
            ))}
          </Part>
        ))}
      </Block>
    ))}
  </Frame>
);

export function Frame({ intro, children }: { intro: string; children: ReactNode }) {
  const { styles } = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Note>{intro}</Note>
      {children}
    </View>
  );
}

type BlockProps = { title: string; description?: string; gap?: number; children: ReactNode };

export function Block({ title, description, gap = spacing['spacing-12'], children }: BlockProps) {
  const { styles } = useStyles(createStyles);
  return (
    <View style={{ gap }}>
      <CoreText variant="heading/20-bold" role="heading" style={styles.title}>
        {title}
      </CoreText>
      {description && <Note>{description}</Note>}
      {children}
    </View>
  );
}

export function Part({ label, isRow, children }: { label?: string; isRow?: boolean; children: ReactNode }) {
  const { styles } = useStyles(createStyles);
  return (
    <View style={styles.part}>
      {label && (
        <CoreText variant="label/14-allcaps" style={styles.note}>
          {label}
        </CoreText>
      )}
      <View style={[styles.part, isRow && styles.row]}>{children}</View>
    </View>
  );
}

export function Note({ children }: { children: ReactNode }) {
  const { styles } = useStyles(createStyles);
  return (
    <CoreText variant="body/14-regular" style={styles.note}>
      {children}
    </CoreText>
  );
}

const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    page: { gap: spacing['spacing-32'] },
    title: { color: colors.text.primary },
    note: { color: colors.text.secondary },
    part: { gap: spacing['spacing-12'] },
    row: { flexDirection: 'row', flexWrap: 'wrap' },
  });
