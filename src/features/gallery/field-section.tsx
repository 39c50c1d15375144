import { StyleSheet, View } from 'react-native';

import { BellSvg } from '@/artwork/drawings';
import { commonColor } from '@/theme/common-color';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { StickyKeyboardAccessoryComponent } from '@/ui/sticky-keyboard-accessory';
import { SearchInput } from '@/ui/templates/search-input';
import { SettingsOption } from '@/ui/templates/settings-option';
import { NewPasswordField, TextField } from '@/ui/text-field';
import { useStyles } from '@/ui/use-styles';

import { GallerySection } from './gallery-section';

export function FieldSection() {
  const { colorScheme } = useStyles();
  const fill = commonColor[colorScheme].text.primary;
  return (
    <>
      <GallerySection title="Search fields">
        <SearchInput placeholderText="Search stories" style={styles.field} />
        <SearchInput placeholderText="at the right" placeholderPosition="right" style={styles.field} />
        <SearchInput defaultValue="Cleopatra" style={styles.field} />
        <SearchInput defaultValue="Cleopatra" loading style={styles.field} />
      </GallerySection>
      <GallerySection title="Text fields">
        <TextField label="First Name" defaultValue="Ada" />
        <TextField placeholder="E-mail" error="The email address is bad formatted" />
        <NewPasswordField label="New password" defaultValue="history" />
      </GallerySection>
      <GallerySection title="Settings rows">
        <View>
          <SettingsOption title="notifications" icon={<BellSvg width={20} height={20} fill={fill} />} expandable />
          <SettingsOption title="sounds" subtitle="Everything that the app plays" />
        </View>
      </GallerySection>
      <GallerySection title="Bar above the keyboard">
        <View style={styles.page}>
          <StickyKeyboardAccessoryComponent startPoint={0}>
            <PrimaryButton text="Save" />
          </StickyKeyboardAccessoryComponent>
        </View>
      </GallerySection>
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 0, marginHorizontal: 0 },
  page: { height: 80, overflow: 'hidden' },
});
