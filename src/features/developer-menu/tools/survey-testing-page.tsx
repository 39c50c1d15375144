import { useFocusEffect } from 'expo-router';
import { type ReactNode, useCallback, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';

import { overlayController } from '@/foundation/controller-slots';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { navigateToEditPersonalInfoPage, navigateToTestChapterFinishScenePage } from '@/navigation/page-openers';
import { useTotalCompletedChapters } from '@/scenes/shared/use-total-completed-chapters';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

const MOCK = 'total_completed_chapters_mock';
const COMPLETED = 'is_in_app_feedback_survey_completed';

const showSuccess = (successText: string) => overlayController?.showToast({ type: 'success-toast', successText });

/** When the survey at the end of a chapter opens, and how to make it open. */
export function DeveloperMenuSurveyTestingPage() {
  const [, refresh] = useReducer((count: number) => count + 1, 0);
  useFocusEffect(useCallback(() => refresh(), []));
  const { count, mock, isCompleted, willOpen } = useSurveyStatus();

  function setUp() {
    setStorageValue(MOCK, 2);
    setStorageValue(COMPLETED, false);
    showSuccess('Setup complete! Complete any chapter to test timing.');
    refresh();
  }

  function toggleCompleted() {
    setStorageValue(COMPLETED, !isCompleted);
    showSuccess(`Survey completion: ${isCompleted ? 'NOT COMPLETED' : 'COMPLETED'}`);
    refresh();
  }

  function clear() {
    setStorageValue(MOCK, undefined);
    showSuccess('All survey mocks cleared');
    refresh();
  }

  const editMock = () =>
    void navigateToEditPersonalInfoPage({
      props: {
        type: 'mock-completed-chapters',
        initialInput: mock === undefined ? '' : String(mock),
        placeholderText: 'Number of Completed Chapters',
        screenTitle: 'Mock Completed Chapters',
        labelTitle: `Current displayed: ${count} chapters\n\nEnter 2, 4, 6, etc. to trigger survey\nDelete input and save to remove mock`,
      },
    });

  return (
    <DeveloperPage pageName="bv.DeveloperMenuSurveyTestingPage" title="Survey Testing" contentStyle={styles.page}>
      <Block title="Current Status" isPanel>
        <Line>Completed Chapters: {count}</Line>
        <Line>Mock Settings Active: {mock === undefined ? 'No' : `Yes (${mock})`}</Line>
        <Line>Survey Completed: {isCompleted ? 'Yes' : 'No'}</Line>
        <Line>Will Trigger: {willOpen ? 'YES ✓' : 'NO'}</Line>
      </Block>
      <Block title="⚡ Quick Test">
        <PrimaryButton
          textType="heading-16-semi-bold"
          text="Finish Chapter Scene"
          onPress={() => void navigateToTestChapterFinishScenePage()}
        />
        <Note>
          {'See the animation and survey timing instantly, without completing a chapter.\n'}
          It triggers the exact same process as the real chapter finish scene, while using the values shown in the
          status section.
        </Note>
        <PrimaryButton textType="heading-16-semi-bold" text="Trigger Mock Setup" onPress={setUp} />
        <Note>Sets mock to 2 chapters + enables survey. Complete any chapter to test timing.</Note>
      </Block>
      <Block title="🛠 Manual Controls">
        <PrimaryButton textType="heading-16-semi-bold" text="Set Completed Chapters" onPress={editMock} />
        <Note>Set any number. Survey triggers on even numbers (2, 4, 6...).</Note>
        <PrimaryButton textType="heading-16-semi-bold" text="Toggle Completed" onPress={toggleCompleted} />
        <Note>{'Toggle the survey completion status.\nOverrides the real value in the MMKV storage.'}</Note>
        <PrimaryButton textType="heading-16-semi-bold" text="Clear All Mocks" onPress={clear} />
        <Note>Remove all mocks and return to real values.</Note>
      </Block>
      <Block title="ℹ️ How It Works" isPanel>
        <Line>• The survey shows during the chapter-finish scene (the &quot;Great Job&quot; screen)</Line>
        <Line>• Animation pauses while drawer is open</Line>
        <Line>• Triggers every 2 completed chapters (2, 4, 6...)</Line>
        <Line>• Only if survey is not completed</Line>
        <Line>• Drawer opens at 2.5s after text slides in</Line>
      </Block>
    </DeveloperPage>
  );
}

/** By the rule of the chapter's end. */
export function useSurveyStatus() {
  const count = useTotalCompletedChapters();
  const mock = getStorageValue(MOCK);
  const isCompleted = getStorageValue(COMPLETED) ?? false;
  return { count, mock, isCompleted, willOpen: !isCompleted && count > 0 && count % 2 === 0 };
}

function Block({ title, isPanel, children }: { title: string; isPanel?: boolean; children: ReactNode }) {
  const { styles: themed } = useStyles(createStyleSheet);
  return (
    <View style={[styles.block, isPanel && themed.panel]}>
      <CorvaneText type="heading-18-semi-bold" role="heading" style={themed.text}>
        {title}
      </CorvaneText>
      {children}
    </View>
  );
}

function Line({ children }: { children: ReactNode }) {
  const { styles: themed } = useStyles(createStyleSheet);
  return <CorvaneText style={themed.text}>{children}</CorvaneText>;
}

function Note({ children }: { children: ReactNode }) {
  const { styles: themed } = useStyles(createStyleSheet);
  return <CorvaneText style={[themed.text, styles.note]}>{children}</CorvaneText>;
}

const styles = StyleSheet.create({
  page: { gap: spacing.l, padding: spacing.m },
  block: { gap: spacing.s },
  note: { marginBottom: spacing.s, opacity: 0.7 },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    panel: { padding: spacing.m, borderRadius: borderRadius.small, backgroundColor: surfaces.surface },
    text: { color: text.primary },
  });
};
