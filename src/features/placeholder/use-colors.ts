import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import { commonColor } from '@/theme/common-color';

export function useColors() {
  const colorScheme = useSelectViewObject(selectColorScheme);
  return { colorScheme, ...commonColor[colorScheme] };
}
