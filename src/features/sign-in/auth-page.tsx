import { CoreAuthPage, CoreProvider, createSemanticTokens } from '@corvane/core-components';
import { useEffect, useMemo, useRef } from 'react';

import { CorvaneLogoColorSvg } from '@/artwork/drawings';
import { APP_KEYS } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { forcePersistContextByKey } from '@/foundation/storage/named-contexts';
import { changeHasSkippedWelcome } from '@/foundation/storage/nsi-object';
import { setStorageValue } from '@/foundation/storage/storage';
import { openLinkInAppBrowser } from '@/foundation/use-open-link-in-browser';
import { navigateToSetupMascotNSIPage } from '@/navigation/navigation';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { useDeepAndUniversalLinks } from '../links/use-deep-and-universal-links';
import { SocialAuthButtonsHorizontal } from './social-auth-buttons-horizontal';
import { UnifiedEmailAuthSheet, type UnifiedEmailAuthSheetHandle } from './unified-email-auth-sheet';
import type { OnboardingTriggerLocation } from './use-post-sign-up-onboarding';

type AuthPageProps = {
  /** The main screen has become the root after a sign-in. */
  onSetRootCallback?: () => void;
  enableCloseButton?: boolean;
  enableSkipButton?: boolean;
  /** Where the page was opened from. */
  locationAnalytics?: OnboardingTriggerLocation;
  /** Of a tab that shows it in place of its content. */
  isTabFocused?: boolean;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.AuthPage': AuthPageProps;
  }
}

const THEME = 'Gray';

/** Where somebody without an account signs in or makes one. */
export function AuthPage({
  onSetRootCallback,
  enableCloseButton,
  enableSkipButton = false,
  locationAnalytics,
  isTabFocused = true,
}: AuthPageProps) {
  const { colorScheme } = useStyles();
  const { closePage } = useClosePage();
  const emailSheet = useRef<UnifiedEmailAuthSheetHandle>(null);
  const colorMode = colorScheme === 'light' ? 'light' : 'dark';
  const config = useMemo(() => ({ defaultTheme: THEME, colorMode }) as const, [colorMode]);
  const { border, surface, text } = createSemanticTokens(THEME, colorMode);

  useEffect(() => {
    if (!locationAnalytics) return;
    setStorageValue('onboarding_trigger_location', locationAnalytics);
    Analytics.logEvent(Events.release1450.openAuthPage, { location: locationAnalytics }, ['amplitude']);
  }, [locationAnalytics]);
  useDeepAndUniversalLinks(true);
  // Renewed more often, it would come before the back handler of the open sheet.
  useBackHandler(undefined, [isTabFocused], !isTabFocused);

  const surfaceProps = { signUpTriggerLocation: locationAnalytics, onSetRootCallback };
  return (
    <CoreProvider config={config}>
      <CoreAuthPage
        renderMascot={() => <CorvaneLogoColorSvg width={200} height={58} />}
        title={PAGES_STRINGS['bv.AuthPage'].title}
        subtitle={PAGES_STRINGS['bv.AuthPage'].subtitle}
        backgroundColor={surface.top}
        titleColor={text.primary}
        subtitleColor={text.secondary}
        skipColor={text.secondary}
        footerTextColor={text.secondary}
        footerLinkColor={text.interactive}
        tosUrl={APP_KEYS.TOS_LINK}
        privacyUrl={APP_KEYS.PRIVACY_LINK}
        onFooterLinkPress={(url) => void openLinkInAppBrowser(url)}
        onClosePress={enableCloseButton ? closePage : undefined}
        onSkipPress={enableSkipButton ? skip : undefined}
        renderSocialButtons={() => (
          <SocialAuthButtonsHorizontal
            {...surfaceProps}
            theme={THEME}
            iconButtonBackgroundColor={surface.top}
            iconButtonIconColor={text.primary}
            dividerLineColor={border.strong}
            dividerLabelColor={text.secondary}
            onEmailPressOverride={() => emailSheet.current?.present()}
          />
        )}
      />
      <UnifiedEmailAuthSheet {...surfaceProps} ref={emailSheet} theme={THEME} colorMode={colorMode} />
    </CoreProvider>
  );
}

function skip() {
  Analytics.logEvent(Events.release1450.skipSignUpNsi, {}, ['amplitude']);
  changeHasSkippedWelcome(true);
  forcePersistContextByKey('nsi-object'); // or a crash during the setup would lead back to the welcome
  void navigateToSetupMascotNSIPage();
}
