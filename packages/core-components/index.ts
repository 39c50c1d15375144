export { CoreProvider } from './provider/core-provider';
export { CoreToast, CoreToastContext, CoreToastProvider, useCoreToast } from './toast';

export {
  createElevation,
  createFloatingShadow,
  elevation,
  getPalette,
  getRadius,
  getSpacing,
  lexendTypography,
  lexendTypographyWithoutFontScale,
  palettes,
  radius,
  spacing,
} from './tokens';
export { paletteNames } from './tokens/palettes';
export { devMenuIconColors, getSectionGradientColor } from './tokens/section-colors';
export { createSemanticTokens } from './tokens/semantic-tokens';

export {
  FLIP_DURATION,
  useAdjustedInsets,
  useAnimatedElevation,
  useAnimatedFlipZoomCard,
  useBreathingStyle,
  useCoreConfig,
  useFlipAnimation,
  useFlipHint,
  useImageAspectRatio,
  useSemanticColors,
  useSinglePress,
  useStyles,
  useTabBarHeight,
  useTheme,
} from './hooks';

export {
  AccountManagementSection,
  ALERT_OVERLAY_IMAGE_SIZE,
  AppVersionSection,
  BackButton,
  BottomBarCTA,
  BottomSheetOpenScreenTemplate,
  CardGrid,
  CardRow,
  CloseButton,
  ConfirmationModal,
  ContentCard,
  ContentPreviewScreenTemplate,
  CoreAlertOverlay,
  CoreAnimatedFlipCard,
  CoreChoiceButton,
  CoreHomeHeader,
  CoreHtmlRenderer,
  CoreModalAlert,
  CoreQuestionBubble,
  CoreQuestionSheet,
  CoreQuestionSheetBackdrop,
  CoreText,
  ElevatedButton,
  FlatOptionButton,
  HeaderTextGroup,
  HorizontalDelimiter,
  IconButton,
  IconFrame,
  ImageContextItem,
  ImageSubtitle,
  ImageText,
  LegalSettingsSection,
  MuteButton,
  NavigationHeader,
  NumberedDataCard,
  OptionsButton,
  PaddedIcon,
  PlayPauseButton,
  ProfilePreviewScreen,
  RoundedTextButton,
  ScreenHeaderContextItem,
  ScrollEdgeFade,
  Section,
  SectionTitleGroup,
  SettingsListItem,
  SettingsPageTemplate,
  SettingsSection,
  SmallTextLabel,
  SubtitlesButton,
  SupportSettingsSection,
  TextLabelButton,
  UnifiedEmailAuthFlow,
  UnifiedEmailAuthModal,
} from './components';
export {
  CORE_REVIEW_CARD_WIDTH_RATIO,
  CoreCornerCard,
  CoreDashedCard,
  CoreReviewCard,
  ElevatedCard,
} from './components/cards';
export { CoreSectionDivider, defaultSectionDividerColor } from './components/headers/core-section-divider';
export { CoreTextInput, DigitBox, OTCInput, PhoneInput, SearchInput, Toggle } from './components/inputs';
export {
  BookScanIcon,
  CoreAppleIcon,
  CoreCaretRightIcon,
  CoreCheckIcon,
  CoreCloseIcon,
  CoreFacebookIcon,
  CoreGoogleIcon,
  CoreQuotationMarkIcon,
  CoreSearchIcon,
  CoreStarFullIcon,
} from './components/icons';
export { CoreHomeFeatureBanner } from './components/banners/core-home-feature-banner';
export { CoreAuthPage } from './components/auth/core-auth-page';
export { CoreDivider } from './components/auth/core-divider';
export { CoreSocialButtons } from './components/auth/core-social-buttons';
export { CoreAnimatedChoiceBox, SPRING_SETTLE_TIME } from './components/sheets/question/core-animated-choice-box';
export { CoreFloatingTabBar } from './components/tab-bar/core-floating-tab-bar';
export { CoreFloatingTabBarIcon } from './components/tab-bar/core-floating-tab-bar-icon';
export { CoreFloatingTabBarItem } from './components/tab-bar/core-floating-tab-bar-item';
export { CoreFloatingTabBarLabel } from './components/tab-bar/core-floating-tab-bar-label';
export { CoreChip } from './components/widgets/core-chip';
export { CoreSegmentedProgress } from './components/widgets/core-segmented-progress';
export { InAppAnnouncementsScene } from './components/scenes/in-app-announcements-scene';
export { CoreRateSheet } from './components/sheets/rate/core-rate-sheet';
export { CoreStarRating, getStarCascadeDurationMs } from './components/cards/core-star-rating';
export { WelcomeStoriesTemplate } from './components/templates/welcome-stories/welcome-stories-template';
export { CoreBlurhashImage } from './components/core-blurhash-image';
export { CoreTypewriterText } from './components/core-typewriter-text';
export { CoreContextMenu } from './context-menu';
export { CoreComponentsTestPage } from './gallery/core-components-test-page';

export { CoreAnimatedSplash } from './splash/core-animated-splash';
export {
  isSplashAnimationComplete,
  markSplashAnimationComplete,
  onSplashAnimationComplete,
} from './splash/splash-completion';

export {
  ANDROID_FONT_SCALE,
  getAndroidPixelRatio,
  getContrastColorScheme,
  getUsernameAvatarBackground,
  getUsernameInitials,
  hexToRgba,
  interpolateColor,
  isValidEmail,
  isValidHexColor,
  scaleToFontSettings,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
} from './utilities';

export {
  ApiError,
  AuthError,
  createApiClient,
  isAuthError,
  isNetworkError,
  isServerError,
  isValidationError,
  NetworkError,
  normalizeError,
  ServerError,
  TimeoutError,
  ValidationError,
} from './client';
export { refreshAuthToken } from './client/sign-in-calls';

export {
  APPS_TAB_STRINGS,
  AUDIO_STRINGS,
  AUTH_STRINGS,
  FEEDBACK_STRINGS,
  GLOBAL_STRINGS,
  REVEAL_STRINGS,
  SETTINGS_STRINGS,
  VIDEO_STRINGS,
} from './strings';

export { AppInfoScene } from './cross-app/app-info-scene';
export { AppInfoVideo } from './cross-app/app-info-video';
export { APP_METADATA, isKnownAppCode } from './cross-app/app-metadata';
export { APPS } from './cross-app/apps';
export { CrossAppInteractionsDevScreen } from './cross-app/cross-app-interactions-dev-screen';
export { createCrossAppLinkReceiver } from './cross-app/cross-app-link-receiver';
export { AppsDiscoveryScene } from './cross-app/galaxy/apps-discovery-scene';
export { AppsGalaxy } from './cross-app/galaxy/apps-galaxy';
export { useGalaxyIconFloat } from './cross-app/galaxy/use-galaxy-entrance';
export { buildCrossAppUrl } from './cross-app/install-link';
export { buildSecuredQuery, fetchJoturlParams, getGmtDateTimeHour } from './cross-app/link-service';
export { getQuillottaAppConfig, QUILLOTTA_APP_CONFIG, QUILLOTTA_GALAXY_APP_ORDER } from './cross-app/quillotta-apps';
export { extractT, hasQtidToken, parseCrossAppParams } from './cross-app/read-link';
export { useOpenCrossAppLink } from './cross-app/use-open-cross-app-link';

export { AppIconBadge } from './solvexa/app-icon-badge';
export { SolvexaAppSection } from './solvexa/solvexa-app-section';
export { SolvexaContentPreviewCard } from './solvexa/solvexa-content-preview-card';
export { SolvexaDiscoveryScene } from './solvexa/solvexa-discovery-scene';
export { SolvexaFooter } from './solvexa/solvexa-footer';
export { SolvexaHeaderBanner } from './solvexa/solvexa-header-banner';
export { getOrderedSolvexaSections, SOLVEXA_SECTIONS } from './solvexa/solvexa-sections';
export { SolvexaStoryCard } from './solvexa/solvexa-story-card';
export { SolvexaTrailerPlayer } from './solvexa/solvexa-trailer-player';

export { CoreCrossAppRecommendationScene } from './recommendation/core-cross-app-recommendation-scene';
export { CROSS_APP_VARIANTS, getCrossAppVariant } from './recommendation/cross-app-variants';
export { toRecommendationContent } from './recommendation/recommendation-content';

export { CoreForceUpdatePage } from './force-update/core-force-update-page';
export { getInternalConfig } from './force-update/get-internal-config';
export { getStoreUrlForPlatform } from './force-update/get-store-url-for-platform';
export { isVersionBelow } from './force-update/is-version-below';

export { CoreVideoControls } from './video/core-video-controls';
export { CoreVideoPlayer } from './video/core-video-player';
export { getCloudflareStreamCaptionsUrl } from './video/stream-captions-url';
