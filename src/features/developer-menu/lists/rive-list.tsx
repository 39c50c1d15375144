/*
 * Shows the list of Rive samples, whose rows open a sample page when pressed. The page only sets
 * title and key prefix and takes its rows from the hook.
 */
import { useState } from 'react';

import { navigateToDeveloperMenuRiveAssetsPage } from '@/navigation/page-openers';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

export const DeveloperMenuRivePage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuRivePage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].rive}
    items={useDeveloperMenuRive().developerItems}
    keyPrefix="developer-menu-rive-"
  />
);

/**
 * The initializer runs on the first render, and later renders get the same array.
 */
export const useDeveloperMenuRive = () => ({ developerItems: useState(listItems)[0] });

const listItems = (): DeveloperMenuItem[] => [
  {
    title: 'Rive - Refferenced Assets',
    emoji: '👉',
    action: () => void navigateToDeveloperMenuRiveAssetsPage(),
  },
];
