import { AlertPage, type AlertPageProps } from '@/ui/templates/alert/alert-page';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.BossBattleAlertPage': AlertPageProps;
  }
}

/** Asks whether to leave a running battle, in one sentence. */
export const BossBattleAlertPage = (props: AlertPageProps) => <AlertPage {...props} isDescriptionInline />;
