import { File } from 'expo-file-system';

import type { PhotoFile } from './photo-picker-types';

/** A form with one file, which is read while the request is sent. The phone's `fetch` refuses a part with a `uri`. */
export async function createFileForm(field: string, { name, type, uri }: PhotoFile) {
  const form = new FormData();
  form.append(field, { name, type, bytes: () => new File(uri).bytes() });
  return form;
}
