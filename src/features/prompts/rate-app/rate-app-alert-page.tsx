/*
 * Builds the rating alert from the shared card, header, content and footer, with the `type` prop
 * choosing the variant. A choice of stars is logged without leaving, while the other buttons go
 * through `closing.leave`, which is given the work that belongs to the leaving. Nothing here
 * changes the type while the alert is open, unlike the scenes of TrustPilotReviewPage.
 */
import { HeartFullSvg } from '@/artwork/drawings';
import { APP_ENV } from '@/foundation/build/environment';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { updateRateOpenedStoreAction } from '@/foundation/storage/view-object-actions';
import { commonColor } from '@/theme/common-color';
import { forgetToAsk } from '@/ui/promote-prompts';
import { RateApp } from '@/ui/rate-app';
import { useAlertClosing } from '@/ui/templates/alert/use-alert-closing';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { ImproveHeader, PromptCard, PromptHeader } from '../prompt-card';
import { RateAppContent, openImproveForm, RateAppFooter, type RateAppType } from './rate-app-parts';

type RateAppAlertPageProps = {
  type: RateAppType;
  /** Where the question was raised. */
  location: string;
  onPageClose?: () => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.RateAppAlertPage': RateAppAlertPageProps;
  }
}

/** Asks how somebody likes the app. Automated tests aren't asked. */
export const RateAppAlertPage = (props: RateAppAlertPageProps) =>
  APP_ENV === 'testing' ? <ClosesAtOnce /> : <RateAppAlert {...props} />;

/**
 * A component of its own, so that the hooks of RateAppAlert don't run in a test build. It passes
 * undefined where RateStoryDrawer passes its story.
 */
function ClosesAtOnce() {
  useCloseIfForgotten(undefined);
  return null;
}

function RateAppAlert({ type, location }: RateAppAlertPageProps) {
  const { colorScheme } = useStyles();
  const closing = useAlertClosing();
  // `location` comes after the spread, so it wins over a property of the same name.
  const log = (event: string, properties?: object) =>
    Analytics.logEvent(event, { ...properties, location }, ['amplitude']);
  const { giveRateCustomRateModal, maybeLaterCustomRateModal, noThanksCustomRateModal, openStoreCustomRateModal } =
    Events.release1450;

  // Returns a press handler. The event is logged as part of leaving, not when the handler is made
  // during a render.
  const closeAfter = (event: string) => () => closing.leave(() => log(event));
  // The review isn't waited for: the store is noted as opened whatever comes of it, while
  // `forgetToAsk` is handed over as the callback for success.
  function openStore() {
    log(openStoreCustomRateModal);
    void RateApp.showInAppReview({ onRateSuccess: forgetToAsk });
    updateRateOpenedStoreAction();
  }
  return (
    <PromptCard
      closing={closing}
      footer={
        <RateAppFooter
          type={type}
          onStarsPress={(stars) => log(giveRateCustomRateModal, { stars })}
          onMaybeNextTimePress={closeAfter(maybeLaterCustomRateModal)}
          onNoThanksPress={closeAfter(noThanksCustomRateModal)}
          onHelpPress={() => closing.leave(undefined, openImproveForm)}
          onOkSurePress={() => closing.leave(openStore)}
        />
      }
    >
      {type === 'improve' ? (
        <ImproveHeader />
      ) : (
        <PromptHeader color={commonColor[colorScheme].error.background} icon={<HeartFullSvg />} />
      )}
      <RateAppContent type={type} />
    </PromptCard>
  );
}
