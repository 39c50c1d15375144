import { navigateToNotificationsConfigPage } from '@/navigation/page-openers';

import type { PickerOption } from '../templates/options-picker/option-row';
import { useStyles } from '../use-styles';
import { AllMoreOptionsItems } from './more-options-items';

/** For one entry of the notifications. */
export function useNotificationsMenuOptions(onRemove: () => void): PickerOption[] {
  const { colorScheme } = useStyles();
  const { remove, notificationsViewSettings } = AllMoreOptionsItems(colorScheme);
  const onViewSettings = () => void navigateToNotificationsConfigPage();
  return [
    { ...remove, onPress: onRemove },
    { ...notificationsViewSettings, onPress: onViewSettings },
  ];
}
