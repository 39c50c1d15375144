import { createFileForm } from '@corvane/platform/file-form';
import { openAppSettings } from '@corvane/platform/open-address';
import { pickPhoto, requestPhotoPermission } from '@corvane/platform/photo-picker';
import { useRef } from 'react';

import { DEFAULT_PICTURE_NAME } from '../constants';
import { isOverAndroid13 } from './device';
import { upward } from '../upward-calls';

/** Has the user choose a profile photo and hands it over as a form that can be posted. */
export function usePhotoPicker(
  onFormData?: (form: FormData) => void,
  onPermissionResult?: (isGranted: boolean) => void,
  onSuccess?: () => void,
  onError?: () => void,
) {
  const wasDenied = useRef(false);

  const onPickImagePress = async () => {
    try {
      if (!(await requestPhotoPermission())) return onDenied();
      const { isCancelled, photo } = await pickPhoto();
      if (!isCancelled && !photo) return onError?.();
      if (photo) {
        const { name, type, uri } = photo;
        const file = { name: name || DEFAULT_PICTURE_NAME, type: type || 'image/jpeg', uri };
        onFormData?.(await createFileForm('photo', file));
      }
      onPermissionResult?.(true);
      wasDenied.current = false;
      if (photo) onSuccess?.();
    } catch {
      onError?.();
    }
  };

  /** Newer systems never ask twice, so a page explains the way; on older ones the second press leads to the settings. */
  const onDenied = () => {
    if (isOverAndroid13()) {
      const page = upward('navigate')('bv.DevicePermissionsPage', { pageType: 'modal', props: { type: 'gallery' } });
      return void page.catch(() => undefined);
    }
    if (wasDenied.current) void openAppSettings();
    onPermissionResult?.(false);
    wasDenied.current = true;
  };

  return { onPickImagePress };
}
