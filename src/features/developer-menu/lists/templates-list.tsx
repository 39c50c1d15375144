/*
 * Lists samples of the app's screen, alert and drawer templates, each row opening a page through
 * the navigation openers. The hook holds the rows, and the page adds only their look and title.
 */
import { useState } from 'react';

import {
  navigateToAlertTemplateAlertPage,
  navigateToDrawerTemplateDrawerPage,
  navigateToScreenTemplateBackgroundTopbarPage,
  navigateToScreenTemplateSeparatorTopbarPage,
} from '@/navigation/page-openers';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

/**
 * Rows show an emoji, as the list page does by default, and a chevron, but no subtitle.
 */
export const DeveloperMenuTemplatesPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuTemplatesPage"
    title={PAGES_STRINGS['bv.SettingsPage'].developerSection.developerMenu}
    items={useDeveloperMenuTemplates().developerItems}
    keyPrefix="developer-menu-templates-"
    hasChevrons
    subtitles="hidden"
  />
);

/**
 * Rows depend on neither props nor theme, so one build per mounted component is enough.
 */
export const useDeveloperMenuTemplates = () => ({ developerItems: useState(listItems)[0] });

/**
 * Titles must be told apart by eye as well as by key: the index in the key covers equal ones, but
 * the list shows no other text.
 */
const listItems = (): DeveloperMenuItem[] => [
  {
    title: 'Screen Template Separator Topbar Screen',
    emoji: '🌅',
    action: () => void navigateToScreenTemplateSeparatorTopbarPage(),
  },
  {
    title: 'Screen Template Separator Topbar Modal',
    emoji: '🌄',
    action: () => void navigateToScreenTemplateSeparatorTopbarPage(),
  },
  {
    title: 'Screen Template Background Topbar Screen',
    emoji: '🌠',
    action: () => void navigateToScreenTemplateBackgroundTopbarPage(),
  },
  {
    title: 'Screen Template Background Topbar Modal',
    emoji: '🌇',
    action: () => void navigateToScreenTemplateBackgroundTopbarPage(),
  },
  { title: 'Alert Template', emoji: '🎆', action: () => void navigateToAlertTemplateAlertPage() },
  { title: 'Drawer Template', emoji: '🎇', action: () => void navigateToDrawerTemplateDrawerPage() },
];
