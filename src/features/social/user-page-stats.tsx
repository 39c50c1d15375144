import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSingularOrPlural } from '@/foundation/texts/text-functions';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const TEXTS = PAGES_STRINGS['bv.UserPage'].stats;

type UserPageStatsProps = { chaptersDone?: number; charactersUnlocked?: number; storiesDone?: number };

/** What somebody has done here, in three counts. */
export function UserPageStats({ chaptersDone, charactersUnlocked = 0, storiesDone }: UserPageStatsProps) {
  const { styles } = useStyles(createStyleSheet);
  const columns = [
    { value: chaptersDone, label: TEXTS.chaptersDone },
    { value: charactersUnlocked, label: TEXTS.charactersUnlocked },
    { value: storiesDone, label: TEXTS.storiesDone },
  ];
  return (
    <View style={styles.row}>
      {columns.map(({ value, label }, index) => (
        <Fragment key={label.plural}>
          {index > 0 && (
            <View style={styles.gap}>
              <View style={styles.separator} />
            </View>
          )}
          <View style={styles.column}>
            <CorvaneText type="heading-24-semi-bold" style={styles.value}>
              {value}
            </CorvaneText>
            <CorvaneText type="subtext-14-regular" style={styles.label}>
              {getSingularOrPlural(value ?? 0, label.singular, label.plural)}
            </CorvaneText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    column: { width: '30%', alignItems: 'center' },
    gap: { justifyContent: 'center' },
    separator: { width: 2, height: '35%', backgroundColor: text.disabled },
    value: { color: text.primary },
    label: { textAlign: 'center', color: text.secondary },
  });
};
