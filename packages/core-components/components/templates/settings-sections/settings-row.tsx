import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ComponentType } from 'react';
import type { ColorValue } from 'react-native';

import type { ThemeName } from '../../../tokens/palettes';
import { SettingsListItem } from '../../list-items/settings-list-item';

type SettingsRowProps = {
  icon: ComponentType;
  title: string;
  onPress: () => void;
  /** Of icon, title and chevron. */
  color?: ColorValue;
  theme?: ThemeName;
};

export const SettingsRow = ({ icon: Icon, title, onPress, color, theme }: SettingsRowProps) => (
  <SettingsListItem
    left={{ icon: <Icon />, iconColor: color, variant: 'transparent' }}
    textGroup={{ title, titleColor: color }}
    right={{ icon: <ChevronRight />, iconColor: color }}
    onPress={onPress}
    theme={theme}
  />
);
