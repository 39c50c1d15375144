import { useLiveMessage } from '@corvane/platform/use-live-message';
import type BottomSheet from '@gorhom/bottom-sheet';
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { DrawerTemplate } from './drawer/drawer-template';
import { DrawerTemplateContent } from './drawer/drawer-template-content';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

type DeleteConfirmationDrawerPageProps = {
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  titleText?: string;
  confirmDeleteText?: string;
  cancelText?: string;
  /** Runs after the drawer has closed, unless that was what its first button asked for. */
  onCancel?: () => void;
  onPageClose?: () => void;
  disableTapOutside?: boolean;
} & (AfterClosing | WithRequest);

type AfterClosing = {
  shouldUseLoading?: false;
  /** Runs after the drawer has closed by its first button. */
  onDelete?: () => void;
};

/** The drawer stays open while the first button's request runs, and shows how it went. */
type WithRequest = {
  shouldUseLoading: true;
  onDelete: (onSuccess: () => void, onFailure: () => void) => void;
  deleteSuccess?: ReactNode;
  /** Runs when the drawer is closed after a success. */
  onCloseModal?: () => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.DeleteConfirmationDrawerPage': DeleteConfirmationDrawerPageProps;
  }
}

const TEXTS = PAGES_STRINGS['bv.DeleteConfirmationDrawerPage'];
const { primary: red } = commonColor.light.error;

/** Asks before something is lost. */
export function DeleteConfirmationDrawerPage(props: DeleteConfirmationDrawerPageProps) {
  const {
    titleText = TEXTS.deleteQuestion,
    confirmDeleteText = TEXTS.delete,
    cancelText = ACTIONS_STRINGS.cancel,
  } = props;
  const { colorScheme } = useStyles();
  const { surfaces, text, error } = commonColor[colorScheme];
  const sheetRef = useRef<BottomSheet>(null);
  const isConfirmed = useRef(false);
  const [requestStatus, setRequestStatus] = useState<'loading' | 'success' | 'failure'>();
  const live = useLiveMessage(requestStatus === 'failure' ? COMMON_STRINGS.errorFeedback : undefined);
  const { closePage, leaveOnce } = useClosePage();

  function close(isConfirming: boolean) {
    isConfirmed.current = isConfirming;
    sheetRef.current?.close();
  }
  function confirm() {
    if (!props.shouldUseLoading) return close(true);
    setRequestStatus('loading');
    props.onDelete(
      () => setRequestStatus('success'),
      () => setRequestStatus('failure'),
    );
  }
  const leave = () =>
    leaveOnce(() => {
      closePage();
      if (isConfirmed.current && !props.shouldUseLoading) props.onDelete?.();
      else props.onCancel?.();
      props.onPageClose?.();
      if (props.shouldUseLoading && requestStatus === 'success') props.onCloseModal?.();
    });

  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={() => setTimeout(leave, 100)}
      disableTapOutside={props.disableTapOutside}
      drawerContentDisabled={false}
      bottomSheetProps={{ backgroundStyle: { backgroundColor: surfaces.surface } }}
    >
      {requestStatus ? (
        <View style={styles.outcome}>
          {requestStatus === 'loading' && <LoadingIndicator isLoading />}
          {requestStatus === 'failure' && (
            <CorvaneText {...live} type="body-16-regular" style={[styles.failure, { color: error.text }]}>
              {COMMON_STRINGS.errorFeedback}
            </CorvaneText>
          )}
          {requestStatus === 'success' && props.shouldUseLoading && props.deleteSuccess}
        </View>
      ) : (
        <DrawerTemplateContent
          header={{ title: titleText }}
          footer={{
            primaryCTA: {
              text: confirmDeleteText,
              onPress: confirm,
              buttonProps: {
                containerStyle: { backgroundColor: red },
                textStyle: { color: commonColor.light.text.inverted },
              },
            },
            secondaryCTA: { text: cancelText, onPress: () => close(false) },
          }}
        >
          <CorvaneText type="body-16-regular" style={[{ color: text.secondary }, props.descriptionStyle]}>
            {props.description}
          </CorvaneText>
        </DrawerTemplateContent>
      )}
    </DrawerTemplate>
  );
}

const styles = StyleSheet.create({
  outcome: { padding: spacing.xl },
  failure: { textAlign: 'center' },
});
