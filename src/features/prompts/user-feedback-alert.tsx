import type { ReactNode } from 'react';
import { useEffect } from 'react';

import { ProShieldSvg, SignatureSvg, WildfireSvg } from '@/artwork/drawings';
import { FEEDBACK_PAGES } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { resetAskForProUserFeedbackNextSessionAction } from '@/foundation/storage/view-object-actions';
import { openLinkInAppBrowser } from '@/foundation/use-open-link-in-browser';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateOnboardingTooltip } from '@/store/profile/profile-map-thunks';
import { selectCurrentUser } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { useAlertClosing } from '@/ui/templates/alert/use-alert-closing';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { PromptCard, PromptHeader } from './prompt-card';
import { OutsideInvitation } from './rate-app/rate-app-parts';
import { TeamMessage } from './team-message';

type FeedbackUserType = 'pro' | 'high-usage' | 'publisher';

type UserFeedbackAlertProps = { type: FeedbackUserType; onPageClose?: () => void };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.UserFeedbackAlert': UserFeedbackAlertProps;
  }
}

type Invitation = {
  title: string;
  subtitle: string;
  /** The reader's e-mail address follows it. */
  link: string;
  shownEvent: string;
  getTint: (colorScheme: ColorScheme) => string;
  renderIcon: (colorScheme: ColorScheme) => ReactNode;
};

const { showFeedbackPro, showFeedbackHighUsage, showFeedbackPublisher, pressHelpFeedback, pressNoFeedback } =
  Events.release1450;

const introduce = (reason: string) =>
  `I’m Tavrel, from the Product Team. ${reason} and we would love to improve the experience for you.\n\nIf you wish, it would only take 30 seconds to share some of your feedback.`;

const INVITATIONS: Record<FeedbackUserType, Invitation> = {
  pro: {
    title: 'Thank you for supporting us!',
    subtitle: introduce('We deeply appreciate your support'),
    link: FEEDBACK_PAGES.pro,
    shownEvent: showFeedbackPro,
    getTint: (colorScheme) => commonColor[colorScheme].pro.background,
    renderIcon: () => <ProShieldSvg flat width={48} height={48} />,
  },
  'high-usage': {
    title: 'We love your dedication!',
    subtitle: introduce('We appreciate your dedication'),
    link: FEEDBACK_PAGES.highUsage,
    shownEvent: showFeedbackHighUsage,
    getTint: (colorScheme) => commonColor[colorScheme].streak.active.background,
    renderIcon: () => <WildfireSvg width={48} height={48} />,
  },
  publisher: {
    title: 'Your writing skills rock!',
    subtitle: introduce('We appreciate your dedication'),
    link: FEEDBACK_PAGES.publisher,
    shownEvent: showFeedbackPublisher,
    getTint: (colorScheme) => commonColor[colorScheme].success.background,
    renderIcon: (colorScheme) => <SignatureSvg fill={commonColor[colorScheme].text.primary} />,
  },
};

const TEXTS = PAGES_STRINGS['bv.UserFeedbackAlert'];

const log = (event: string, properties = {}) => Analytics.logEvent(event, properties, ['amplitude']);

/** A member of the product team asks somebody to fill in a form outside the app. */
export function UserFeedbackAlert({ type }: UserFeedbackAlertProps) {
  const invitation = INVITATIONS[type] as Invitation | undefined;
  useCloseIfForgotten(invitation);
  return invitation && <InvitationAlert type={type} {...invitation} />;
}

function InvitationAlert({
  type,
  title,
  subtitle,
  link,
  shownEvent,
  getTint,
  renderIcon,
}: Invitation & { type: FeedbackUserType }) {
  const { colorScheme } = useStyles();
  const dispatch = useAppDispatch();
  const { email } = useAppSelector(selectCurrentUser);
  const closing = useAlertClosing();
  useEffect(() => log(shownEvent), [shownEvent]);

  function answer(event: string) {
    log(event, { type });
    if (type === 'pro') resetAskForProUserFeedbackNextSessionAction();
  }
  function help() {
    answer(pressHelpFeedback);
    void dispatch(updateOnboardingTooltip({ key: 'user_app_feedback', value: false }));
  }
  const openForm = () => email && void openLinkInAppBrowser(`${link}${email}`);

  const tint = getTint(colorScheme);
  return (
    <PromptCard
      closing={closing}
      disableBackdropClose
      footer={
        <OutsideInvitation
          helpText={TEXTS.helpButton}
          refusalText={TEXTS.noButton}
          onHelpPress={() => closing.leave(help, openForm)}
          onRefusalPress={() => closing.leave(() => answer(pressNoFeedback))}
        />
      }
    >
      <PromptHeader color={tint} icon={renderIcon(colorScheme)} />
      <TeamMessage title={title} titleType="heading-18-semi-bold" text={subtitle} color={tint} />
    </PromptCard>
  );
}
