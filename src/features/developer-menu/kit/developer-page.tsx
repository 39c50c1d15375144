import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { SettingsScreen } from '@/features/settings/settings-screen';
import { DEFAULT_PADDING_FOR_LIST } from '@/foundation/constants';

/** The frame of a tool with a screen of its own: a column that scrolls, with room at its end. */
export const DeveloperPage = ({ contentStyle, ...props }: ComponentProps<typeof SettingsScreen>) => (
  <SettingsScreen tabIndex={0} {...props} contentStyle={[styles.content, contentStyle]} />
);

const styles = StyleSheet.create({ content: { paddingBottom: DEFAULT_PADDING_FOR_LIST } });
