export { ALERT_OVERLAY_IMAGE_SIZE, ConfirmationModal, CoreAlertOverlay, CoreModalAlert } from './alerts';
export { UnifiedEmailAuthFlow, UnifiedEmailAuthModal } from './auth';
export { BottomBarCTA } from './bottom-bar-cta';
export { ElevatedButton } from './buttons/elevated-button';
export { FlatOptionButton } from './buttons/flat-option-button';
export { IconButton } from './buttons/icon-button';
export { BackButton, CloseButton, MuteButton, PlayPauseButton, SubtitlesButton } from './buttons/icon-buttons';
export { OptionsButton } from './buttons/options-button';
export { RoundedTextButton } from './buttons/rounded-text-button';
export { TextLabelButton } from './buttons/text-label-button';
export { CardGrid, CardRow, ContentCard, NumberedDataCard, Section } from './cards';
export { CoreText } from './core-text';
export { CoreHomeHeader } from './headers/core-home-header';
export { HorizontalDelimiter } from './headers/horizontal-delimiter';
export { NavigationHeader } from './headers/navigation-header';
export { ScreenHeaderContextItem } from './headers/screen-header-context-item';
export { IconFrame } from './icon-frame';
export { ImageContextItem } from './list-items/image-context-item';
export { SettingsListItem } from './list-items/settings-list-item';
export { OTCInput, PhoneInput, SearchInput, Toggle } from './inputs';
export { PaddedIcon } from './padded-icon';
export { ScrollEdgeFade } from './scroll-edge-fade';
export { SectionTitleGroup } from './section-title';
export { CoreChoiceButton, CoreQuestionBubble, CoreQuestionSheet, CoreQuestionSheetBackdrop } from './sheets/question';
export { CoreHtmlRenderer, HeaderTextGroup, ImageSubtitle, ImageText } from './text';
export { SmallTextLabel } from './text/small-text-label';
export { BottomSheetOpenScreenTemplate } from './templates/bottom-sheet-open-screen-template';
export { ContentPreviewScreenTemplate } from './templates/content-preview-screen-template';
export { CoreAnimatedFlipCard } from './widgets/core-animated-flip-card';
export { ProfilePreviewScreen } from './templates/profile-preview-screen';
export { SettingsPageTemplate } from './templates/settings-page-template';
export {
  AccountManagementSection,
  AppVersionSection,
  LegalSettingsSection,
  SettingsSection,
  SupportSettingsSection,
} from './templates/settings-sections';
