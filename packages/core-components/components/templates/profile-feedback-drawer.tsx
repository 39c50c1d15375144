import { showSystemAlert } from '@corvane/platform/system-alert';
import Bug from 'lucide-react-native/icons/bug';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import MessageSquare from 'lucide-react-native/icons/message-square';
import { type ComponentType, memo, type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSinglePress } from '../../hooks/use-single-press';
import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { FEEDBACK_STRINGS } from '../../strings/feedback-strings';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { palettes, type ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { ElevatedButton } from '../buttons/elevated-button';
import { CoreText } from '../core-text';
import { CoreTextInput } from '../inputs/core-text-input';
import { ModalSheet } from '../sheets/modal-sheet';
import type { SheetHandle } from '../sheets/use-sheet-handle';

export type FeedbackType = 'bug' | 'feedback' | 'suggestion';

export type FeedbackSubmission = {
  type: FeedbackType;
  text: string;
  origin?: string;
  highlightId?: string | number;
  highlightTitle?: string;
};

export type FeedbackTrackEvent = { eventName: string; payload: Record<string, unknown> };

export type FeedbackToast = { type: 'success' | 'error'; message: string };

type ProfileFeedbackDrawerProps = Pick<FeedbackSubmission, 'origin' | 'highlightId' | 'highlightTitle'> & {
  bottomSheetRef: RefObject<SheetHandle | null>;
  onSubmit?: (submission: FeedbackSubmission) => unknown;
  onTrackEvent?: (event: FeedbackTrackEvent) => void;
  /** A system alert takes its place. */
  onShowToast?: (toast: FeedbackToast) => void;
  showFeedbackToast: boolean;
  theme?: ThemeName;
};

/** Asks for the kind of a feedback, then for its text. */
export const ProfileFeedbackDrawer = memo(function ProfileFeedbackDrawer({
  bottomSheetRef,
  ...form
}: ProfileFeedbackDrawerProps) {
  const { colors } = useStyles(createProfileFeedbackDrawerStyles, form.theme);
  return (
    <ModalSheet
      ref={bottomSheetRef}
      title={FEEDBACK_STRINGS.TITLE}
      backgroundColor={colors.surface.background}
      barColor={colors.text.primary}
    >
      <FeedbackSteps {...form} onSent={() => bottomSheetRef.current?.dismiss()} />
    </ModalSheet>
  );
});
ProfileFeedbackDrawer.displayName = 'ProfileFeedbackDrawer';

type FeedbackStepsProps = Omit<ProfileFeedbackDrawerProps, 'bottomSheetRef'> & { onSent: () => void };

/** They live as long as the sheet is open, so the next person finds them empty. */
export function FeedbackSteps(props: FeedbackStepsProps) {
  const [type, setType] = useState<FeedbackType>();
  const { styles } = useStyles(createProfileFeedbackDrawerStyles, props.theme);
  return (
    <View style={styles.content}>
      <CoreText role="heading" variant="heading/20-bold" style={styles.title}>
        {type ? FEEDBACK_STRINGS.TYPES[kinds[type].key] : FEEDBACK_STRINGS.TITLE}
      </CoreText>
      {type ? <FeedbackForm {...props} type={type} /> : <KindChoice onChoose={setType} theme={props.theme} />}
    </View>
  );
}

function KindChoice({ onChoose, theme }: { onChoose: (type: FeedbackType) => void; theme?: ThemeName }) {
  const { styles, colors } = useStyles(createProfileFeedbackDrawerStyles, theme);
  const discs = { bug: styles.bugDisc, feedback: styles.feedbackDisc, suggestion: styles.suggestionDisc };
  return (
    <>
      <CoreText variant="body/14-regular" style={styles.description}>
        {FEEDBACK_STRINGS.DESCRIPTION}
      </CoreText>
      <View style={styles.parts}>
        {feedbackTypes.map((type) => {
          const { key, icon: Icon } = kinds[type];
          return (
            <Pressable
              key={type}
              role="button"
              onPress={() => onChoose(type)}
              style={({ pressed }) => [styles.option, { opacity: pressed ? 0.7 : 1 }]}
            >
              <View style={[styles.disc, discs[type]]}>
                <Icon size={20} color={palettes.white} />
              </View>
              <CoreText variant="body/16-semibold" style={styles.label}>
                {FEEDBACK_STRINGS.TYPES[key]}
              </CoreText>
              <Chevron size={18} color={colors.text.secondary} />
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

function FeedbackForm({
  type,
  onSubmit,
  onTrackEvent,
  onShowToast,
  showFeedbackToast,
  origin,
  highlightId,
  highlightTitle,
  theme,
  onSent,
}: FeedbackStepsProps & { type: FeedbackType }) {
  const { styles } = useStyles(createProfileFeedbackDrawerStyles, theme);
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  const trimmed = text.trim();

  // Someone who closes the sheet while it sends may have opened it again by the time of the answer.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function tell(toast: FeedbackToast) {
    if (!showFeedbackToast) return;
    if (onShowToast) onShowToast(toast);
    else showSystemAlert({ title: toast.message });
  }

  const send = useSinglePress(async () => {
    setIsSending(true);
    try {
      const payload = {
        type,
        text: trimmed,
        ...(origin && { origin }),
        ...(highlightId && highlightTitle && { highlightId, highlightTitle }),
      };
      onTrackEvent?.({ eventName: 'Send Feedback Creation', payload });
      await onSubmit?.({ type, text: trimmed, origin, highlightId, highlightTitle });
    } catch {
      setIsSending(false);
      tell({ type: 'error', message: GLOBAL_STRINGS.SOMETHING_WENT_WRONG });
      return;
    }
    tell({ type: 'success', message: FEEDBACK_STRINGS.SUCCESS_MESSAGE });
    if (isOpen.current) onSent();
  });

  const { key } = kinds[type];
  return (
    <View style={styles.parts}>
      <CoreTextInput
        value={text}
        onChangeText={setText}
        placeholder={FEEDBACK_STRINGS.PLACEHOLDER[key]}
        isInsideBottomSheet
        multiline
        maxLength={1000}
        inputStyle={styles.text}
        theme={theme}
      />
      <ElevatedButton isFullWidth disabled={isSending || !trimmed} onPress={send} theme={theme}>
        {FEEDBACK_STRINGS.SUBMIT_BUTTON_TITLE[key]}
      </ElevatedButton>
    </View>
  );
}

type Icon = ComponentType<{ size: number; color: string }>;
const Chevron: Icon = ChevronRight;

const feedbackTypes = ['bug', 'feedback', 'suggestion'] as const;
const kinds: Record<FeedbackType, { key: keyof typeof FEEDBACK_STRINGS.TYPES; icon: Icon }> = {
  bug: { key: 'BUG', icon: Bug },
  feedback: { key: 'FEEDBACK', icon: MessageSquare },
  suggestion: { key: 'SUGGESTION', icon: Lightbulb },
};

export const createProfileFeedbackDrawerStyles = ({ colors, insets }: StyleContext) =>
  StyleSheet.create({
    content: {
      gap: spacing['spacing-24'],
      paddingTop: spacing['spacing-16'],
      paddingHorizontal: spacing['spacing-20'],
      paddingBottom: Math.max(insets.bottom, spacing['spacing-16']),
    },
    parts: { gap: spacing['spacing-16'] },
    title: { color: colors.text.primary },
    description: { color: colors.text.secondary },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-12'],
      borderRadius: radius['radius-card'],
    },
    disc: {
      width: 32,
      height: 32,
      justifyContent: 'center',
      alignItems: 'center',
      borderRadius: radius['radius-rounded'],
    },
    bugDisc: { backgroundColor: colors.destructive.primary },
    feedbackDisc: { backgroundColor: colors.cta.primary },
    suggestionDisc: { backgroundColor: palettes.Orange[500] },
    label: { flex: 1, color: colors.text.primary },
    text: { height: 144, minHeight: 144, paddingTop: spacing['spacing-12'], textAlignVertical: 'top' },
  });
