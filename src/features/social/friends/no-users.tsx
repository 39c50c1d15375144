import { StyleSheet } from 'react-native';

import type { RequestStatus } from '@/store/request-status';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { StatusIdentityTemplate } from '@/ui/templates/status-identity-template';
import { useStyles } from '@/ui/use-styles';

import { EmptyListIllustration } from './empty-list-illustration';

type NoUsersProps = { requestStatus: RequestStatus; title: string; description: string };

/** Says so only once the server has. */
export function NoUsers({ requestStatus, title, description }: NoUsersProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <StatusIdentityTemplate requestStatus={requestStatus} defaultComponent={null}>
      <EmptyListIllustration type="no_results">
        <CorvaneText type="heading-18-semi-bold" style={styles.text}>
          {title}
        </CorvaneText>
        <CorvaneText type="subtext-14-regular" style={styles.text}>
          {description}
        </CorvaneText>
      </EmptyListIllustration>
    </StatusIdentityTemplate>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ text: { textAlign: 'center', color: commonColor[colorScheme].text.primary } });
