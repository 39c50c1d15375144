/*
 * Lists the reasons for reporting a question in a sheet that starts closed. The parent holds the
 * ref and expands the sheet; a tap on a reason only calls onSelect, and the parent then does the
 * reporting and closes the sheet. Nothing is remembered here about the question or the choice.
 */
import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CloseThickSvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneText } from '@/ui/corvane-text';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

/**
 * A reason is at once the text on its row, the value handed to onSelect and the React key, so no
 * two may be alike.
 */
const { title, description, reasons: QUESTION_REPORT_REASONS } = PAGES_STRINGS['bv.StoryPage'].questionReport;

type ReportOptionsBottomSheetProps = {
  /**
   * Shared with the parent, which opens the sheet through it; the close button here uses the same
   * ref.
   */
  bottomSheetRef: RefObject<BottomSheet | null>;
  /**
   * Has to close the sheet itself, since a tap on a reason doesn't.
   */
  onSelect: (reason: string) => void;
  /** However it was closed. */
  onClose: () => void;
};

/** What may be wrong with a question. */
export function ReportOptionsBottomSheet({ bottomSheetRef, onSelect, onClose }: ReportOptionsBottomSheetProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  // Index -1 keeps the sheet mounted but closed until expand is called on the ref. Its one snap
  // point is half the screen height, 400 on a screen of 800, so that is where expand brings it.
  return (
    <SceneSheet
      ref={bottomSheetRef}
      index={-1}
      snapPoints={[0.5 * SCREEN_DIMENSIONS_CONTROLLER.height]}
      enablePanDownToClose
      backdrop="closes"
      onClose={onClose}
    >
      <View style={styles.handle} />
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <View style={styles.titles}>
            <CorvaneText type="heading-20-extra-bold" role="heading" style={styles.text}>
              {title}
            </CorvaneText>
            <CorvaneText style={styles.description}>{description}</CorvaneText>
          </View>
          <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={() => bottomSheetRef.current?.close()}>
            <CloseThickSvg width={24} height={24} stroke={commonColor[colorScheme].text.primary} />
          </IconButton>
        </View>
        {QUESTION_REPORT_REASONS.map((reason) => (
          <TouchableOpacity
            key={reason}
            accessibilityRole="button"
            onPress={() => onSelect(reason)}
            style={styles.reason}
          >
            <CorvaneText type="body-16-regular" style={styles.text}>
              {reason}
            </CorvaneText>
          </TouchableOpacity>
        ))}
      </BottomSheetScrollView>
    </SceneSheet>
  );
}

/** On a short screen all reasons just fit. */
const GAPS = IS_SMALL_DEVICE
  ? { top: spacing.m, underHeader: spacing.xxs, inReason: spacing.xs }
  : { top: spacing.l, underHeader: spacing.s, inReason: spacing.m };

/**
 * The handle is placed absolutely and takes no room, so GAPS.top alone sets the space above the
 * header. In the header, titles takes the width that is left, so a long description wraps beside
 * the close button instead of pushing it out.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    handle: {
      position: 'absolute',
      top: spacing.xs,
      alignSelf: 'center',
      width: 32,
      height: 4,
      borderRadius: 2,
      backgroundColor: text.secondary,
    },
    content: { padding: spacing.l, paddingTop: GAPS.top },
    header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s, marginBottom: GAPS.underHeader },
    titles: { flex: 1, gap: spacing.xxs },
    text: { color: text.primary },
    description: { color: text.secondary },
    reason: { paddingVertical: GAPS.inReason, borderBottomWidth: 1, borderBottomColor: surfaces.underground },
  });
};
