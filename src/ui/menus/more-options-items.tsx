import {
  BellSvg,
  DownloadSvg,
  ErrorSvg,
  GlobeSvg,
  ImageSvg,
  PersonDeleteSvg,
  SharedSvg,
  TrashSvg,
  UrlSvg,
} from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';

import type { PickerOption } from '../templates/options-picker/option-row';

/** What the menus under three dots are made of. A menu adds what each item does. */
export function AllMoreOptionsItems(colorScheme: ColorScheme) {
  const plain = { fill: commonColor[colorScheme].text.primary, width: 24, height: 24 };
  const red = { ...plain, fill: commonColor.light.error.primary };
  return {
    share: { name: ACTIONS_STRINGS.ideaMenu.shareIdea, image: <SharedSvg {...plain} /> },
    copyLink: { name: ACTIONS_STRINGS.ideaMenu.copyLink, image: <UrlSvg {...plain} /> },
    openInBrowser: { name: ACTIONS_STRINGS.openInBrowser, image: <GlobeSvg {...plain} /> },
    report: { name: ACTIONS_STRINGS.report, image: <ErrorSvg {...red} /> },
    block: { name: ACTIONS_STRINGS.block, image: <PersonDeleteSvg {...red} /> },
    unblock: { name: ACTIONS_STRINGS.unblock, image: <PersonDeleteSvg {...red} /> },
    remove: { name: ACTIONS_STRINGS.remove, image: <TrashSvg {...plain} /> },
    notificationsViewSettings: { name: ACTIONS_STRINGS.notificationsViewSettings, image: <BellSvg {...plain} /> },
    copyImage: { name: ACTIONS_STRINGS.copyImage, image: <ImageSvg {...plain} /> },
    saveImage: { name: ACTIONS_STRINGS.saveImage, image: <DownloadSvg {...plain} /> },
  } satisfies Record<string, PickerOption>;
}

/** Of an item that does harm. */
export const RED_OPTION = { color: commonColor.light.error.primary };
