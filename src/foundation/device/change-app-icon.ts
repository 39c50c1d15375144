import { getLauncherIconName, setLauncherIconName, supportsAlternateIcons } from '@corvane/platform/launcher-icon';

import { COMMON_STRINGS } from '@/texts/common-strings';

import { Analytics } from '../reports/analytics';
import { overlayController } from '../controller-slots';
import type { AppIcon } from '../enumerations';
import { Events } from '../reports/events';
import { VIEW_OBJECT_CONTROLLER } from '../storage/view-object';

/** As the builds name the icons; the main one has no name. */
const ICON_NAMES = {
  default: undefined,
  wildfire: 'Wildfire',
  eternal_flame: 'Eternal',
  retro: 'Retro',
} as const satisfies Record<AppIcon, string | undefined>;

/** The choice is kept even where the launcher can't show it. */
export async function changeAppIcon(appIcon: AppIcon) {
  Analytics.logEvent(Events.consumption.changeAppIcon, { type: appIcon }, ['amplitude']);
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, appIcon }));
  const name = ICON_NAMES[appIcon];
  if (!supportsAlternateIcons()) return;
  try {
    if (name !== (await getLauncherIconName())) await setLauncherIconName(name);
  } catch {
    overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.iconAlreadyUsed });
  }
}
