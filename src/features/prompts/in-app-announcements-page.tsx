import { InAppAnnouncementsScene } from '@corvane/core-components';
import type { ComponentProps } from 'react';

import { navigateToPageByPath } from '@/navigation/navigate-to-page-by-path';
import { IconButton } from '@/ui/buttons/icon-button';
import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

type SceneProps = ComponentProps<typeof InAppAnnouncementsScene>;

type InAppAnnouncementsPageProps = Partial<Pick<SceneProps, 'title' | 'messages'>>;

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.InAppAnnouncementsPage': InAppAnnouncementsPageProps;
  }
}

const NO_MESSAGES: SceneProps['messages'] = [];

/** Tells what is new in the app. A card may lead to the page that it tells of, and this one waits beneath. */
export function InAppAnnouncementsPage({ title = '', messages = NO_MESSAGES }: InAppAnnouncementsPageProps) {
  const { colorScheme } = useStyles();
  const { closePage } = useClosePage();
  return (
    <ScreenTemplate
      testID="bv.InAppAnnouncementsPage"
      topbarProps={{
        type: 'separator',
        disableLeftIcon: true,
        // A second way out, for those who know of it.
        rightComponent: <IconButton aria-hidden tabIndex={-1} hitSlop={32} onPress={closePage} style={HIDDEN_EXIT} />,
      }}
    >
      <InAppAnnouncementsScene
        title={title}
        messages={messages}
        mode={colorScheme === 'light' ? 'light' : 'dark'}
        theme="Vevudir"
        onClose={closePage}
        onMessagePress={({ deepLink }) => void navigateToPageByPath({ path: deepLink })}
      />
    </ScreenTemplate>
  );
}

const HIDDEN_EXIT = { width: 24, height: 24 };
