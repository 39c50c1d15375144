import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { DrawerTemplate } from './drawer/drawer-template';
import { DrawerTemplateContent } from './drawer/drawer-template-content';
import { useDrawerClosing } from './drawer/use-drawer-closing';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.InformativeDrawerPage': InformativeDrawerPageProps;
  }
}

export type InformativeDrawerPageProps = {
  title?: string;
  description?: string;
  /** Under the description. */
  bodyComponent?: ReactNode;
  buttonText?: string;
  /** Runs however the drawer is left. */
  onButtonPress?: () => void;
  /** Draws buttons in place of the one of the drawer; each closes the drawer through the function that it gets. */
  buttonComponent?: (close: () => void) => ReactNode;
  onPageClose?: () => void;
};

/** Tells the user something and offers one way out. */
export function InformativeDrawerPage({
  title,
  description,
  bodyComponent,
  buttonText = ACTIONS_STRINGS.gotIt,
  onButtonPress,
  buttonComponent,
  onPageClose,
}: InformativeDrawerPageProps) {
  const { colorScheme } = useStyles();
  const { surfaces, text } = commonColor[colorScheme];
  const { sheetRef, leave } = useDrawerClosing();
  useCloseIfForgotten(title || description || bodyComponent);
  const close = () => leave(onButtonPress, onPageClose);
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={close}
      drawerContentDisabled={false}
      bottomSheetProps={{ backgroundStyle: { backgroundColor: surfaces.surface }, overDragResistanceFactor: 0 }}
    >
      <DrawerTemplateContent
        header={title ? { title } : undefined}
        footer={buttonComponent ? undefined : { primaryCTA: { text: buttonText, onPress: close } }}
      >
        <View>
          {Boolean(description) && (
            <CorvaneText type="body-16-regular" style={{ color: text.secondary }}>
              {description}
            </CorvaneText>
          )}
          {bodyComponent}
          {buttonComponent?.(close)}
        </View>
      </DrawerTemplateContent>
    </DrawerTemplate>
  );
}
