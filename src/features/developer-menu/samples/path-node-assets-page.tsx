import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choice } from '@/features/gallery/choice';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';
import {
  ASSET_TYPES,
  type AssetState,
  type AssetType,
  AVAILABLE_COLORS,
  getAssetTypeLabel,
  getStateLabel,
  ICONS,
  STATES,
} from './path-node-assets';

/** Every icon of the learning paths, in every state and colour. */
export function DeveloperMenuPathNodeAssetsPage() {
  const { colorScheme } = useStyles();
  const [type, setType] = useState<AssetType>('tower');
  const [state, setState] = useState<AssetState>('unlocked');
  const [colorName, setColorName] = useState<(typeof AVAILABLE_COLORS)[number]>('Violet');
  const Icon = ICONS[type][state === 'completed' ? 'completed' : 'other'];
  const brand = commonColor.primary.default;
  const activeColors = {
    backgroundColor: brand,
    borderColor: brand,
    textColor: commonColor[colorScheme].text.inverted,
  };
  return (
    <DeveloperPage
      pageName="bv.DeveloperMenuPathNodeAssetsPage"
      title={PAGES_STRINGS['bv.DeveloperMenuPage'].pathNodeAssets}
      contentStyle={styles.page}
    >
      <View style={styles.preview}>
        <Icon width={300} height={300} colorName={colorName} state={state} />
      </View>
      <Section title="Asset Type">
        <Choice
          values={ASSET_TYPES}
          chosen={type}
          onChoose={setType}
          getLabel={getAssetTypeLabel}
          activeColors={activeColors}
        />
      </Section>
      <Section title="State">
        <Choice
          values={STATES}
          chosen={state}
          onChoose={setState}
          getLabel={getStateLabel}
          activeColors={activeColors}
        />
      </Section>
      <Section title={`Color (${AVAILABLE_COLORS.length} available)`}>
        <Choice values={AVAILABLE_COLORS} chosen={colorName} onChoose={setColorName} activeColors={activeColors} />
      </Section>
    </DeveloperPage>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const { colorScheme } = useStyles();
  return (
    <View style={styles.section}>
      <CorvaneText type="heading-18-semi-bold" role="heading" style={{ color: commonColor[colorScheme].text.primary }}>
        {title}
      </CorvaneText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.l, paddingHorizontal: spacing.l },
  preview: { alignItems: 'center' },
  section: { gap: spacing.s },
});
