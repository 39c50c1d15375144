import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { DialogTitle } from '@/ui/dialog';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { AlertButtons, type AlertButtonsProps } from './alert-buttons';
import { AlertDescription, type RichDescriptionRun } from './alert-description';
import { AlertTemplate } from './alert-template';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.AlertPage': AlertPageProps;
  }
}

export type AlertPageProps = AlertButtonsProps & {
  title?: string;
  titleType?: CorvaneTextType;
  removeHeaderPadding?: boolean;
  description?: string;
  /** Follows the plain description. */
  richDescription?: RichDescriptionRun[];
  /** Lets the runs of the rich description follow one another as one sentence. */
  isDescriptionInline?: boolean;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  descriptionTextAlign?: TextStyle['textAlign'];
  onClosePress?: () => void;
  onComponentAppear?: () => void;
  forcedColorScheme?: ColorScheme;
  onPageClose?: () => void;
};

/** The alert for any purpose: a title, a description and up to three buttons. */
export function AlertPage({
  title,
  titleType = 'heading-20-semi-bold',
  removeHeaderPadding = false,
  description,
  richDescription = [],
  isDescriptionInline,
  descriptionContainerStyle,
  descriptionTextAlign = 'center',
  onClosePress,
  onComponentAppear,
  forcedColorScheme,
  onPageClose: _runByTheRoute,
  ...buttons
}: AlertPageProps) {
  const { colorScheme } = useStyles(undefined, forcedColorScheme);
  const page = useClosePage();
  const section = { style: descriptionContainerStyle, textAlign: descriptionTextAlign, colorScheme };
  return (
    <AlertTemplate
      {...{ removeHeaderPadding, onClosePress, onComponentAppear, forcedColorScheme }}
      leaveOnce={page.leaveOnce}
      header={
        <DialogTitle type={titleType} style={{ textAlign: 'center', color: commonColor[colorScheme].text.primary }}>
          {title}
        </DialogTitle>
      }
      footer={<AlertButtons {...buttons} {...page} colorScheme={colorScheme} />}
    >
      {Boolean(description) && <AlertDescription {...section} runs={[{ text: description ?? '' }]} />}
      {richDescription.length > 0 && (
        <AlertDescription {...section} runs={richDescription} isInline={isDescriptionInline} />
      )}
    </AlertTemplate>
  );
}
