import { Platform } from 'react-native';

import { overlayController } from '@/foundation/controller-slots';
import { isOverAndroid13 } from '@/foundation/device/device';
import { getWritePermissionAndroid } from '@/foundation/device/storage-permissions';
import { Analytics, Events } from '@/foundation/reports/analytics';

import type { PickerOption } from '../templates/options-picker/option-row';
import { useStyles } from '../use-styles';
import { AllMoreOptionsItems } from './more-options-items';

/** For a picture. Saving asks for the permission that it needs, and does nothing more yet. */
export function useImageMenuOptions(copiedText: string, contentType: string, id: number | string): PickerOption[] {
  const { colorScheme } = useStyles();
  const { copyImage, saveImage } = AllMoreOptionsItems(colorScheme);
  const logTap = (item: string) =>
    Analytics.logEvent(Events.consumption.optionsTap, { id, contentType, menu: 'image-menu', item }, ['amplitude']);

  function onCopyImage() {
    logTap('copy-image-link');
    overlayController?.showToast({ type: 'copied-to-clipboard-toast', copiedText, textType: 'url' });
  }

  function handleDownload() {
    logTap('save-image');
    if (Platform.OS === 'android' && !isOverAndroid13()) void getWritePermissionAndroid();
  }

  return [
    { ...copyImage, onPress: onCopyImage },
    { ...saveImage, onPress: handleDownload },
  ];
}
