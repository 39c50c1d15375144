import { StyleSheet, View } from 'react-native';

import {
  ChapterBossBattleNextSvg,
  ChapterBossBattleUnavailableSvg,
  ChapterDoneCircleSvg,
  ChapterProgressCircleSvg,
  ChapterUnavaulableCircleSvg,
} from '@/artwork/drawings';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { numberToRoman } from './number-to-roman';
import type { ChapterState } from './story-progress-summary';

const CIRCLES = {
  completed: ChapterDoneCircleSvg,
  current: ChapterProgressCircleSvg,
  unavailable: ChapterUnavaulableCircleSvg,
};

type ChapterCirclesProps = { chapterStates: ChapterState[]; isBossBattleAvailable: boolean };

/** The chapters as numbered stations along a bar, with the boss battle at its end. */
export function ChapterCircles({ chapterStates, isBossBattleAvailable }: ChapterCirclesProps) {
  const BossCircle = isBossBattleAvailable ? ChapterBossBattleNextSvg : ChapterBossBattleUnavailableSvg;
  return (
    <View style={styles.band}>
      {chapterStates.map((state, index) => {
        const Circle = CIRCLES[state];
        return (
          <View key={index} style={[styles.circle, { left: `${(index / chapterStates.length) * 100}%` }]}>
            <Circle width={32} height={32} style={styles.drawing} />
            <CorvaneText
              type={state === 'completed' ? 'subtext-12-semi-bold' : 'subtext-14-allcaps'}
              style={styles.numeral}
            >
              {numberToRoman(index + 1)}
            </CorvaneText>
          </View>
        );
      })}
      <View style={styles.boss}>
        <BossCircle />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: -8, left: spacing.s, right: 0, height: 36 },
  circle: {
    position: 'absolute',
    top: 2,
    width: 32,
    height: 32,
    marginLeft: -16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  drawing: { position: 'absolute', top: 0, left: 0 },
  numeral: { lineHeight: scaleToFontSettings(16), color: commonColor.light.text.inverted },
  boss: { position: 'absolute', top: -1, left: '100%', width: 40, height: 38, marginLeft: -20 },
});
