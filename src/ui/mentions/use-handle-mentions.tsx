import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { searchUsers } from '@/api/social-calls';
import { screenHeight } from '@/foundation/constants';
import { useDebounceAction } from '@/foundation/debounce-hooks';
import { hasChangedInsideMention } from '@/foundation/texts/mentions';
import { normalizeUsersDataList, type UserSummary } from '@/store/users/user-normalisers';
import { type ColorScheme, commonColor } from '@/theme/common-color';

import { useSlot } from '../sheet/use-slot';
import { useRequest } from '../use-request';
import { useStyles } from '../use-styles';
import type { MentionReport } from './mention-text-input';
import { DEFAULT_USER_MENTIONS_ROW_HEIGHT, MentionsListDrawer } from './mentions-list-drawer';

type HandleMentionsOptions = {
  setText: (text: string) => void;
  /** The current text. */
  value: string;
  /** How far the content around the field has scrolled. */
  scrollYReference?: RefObject<number>;
};

type MentionsView = { position: 'up' | 'down'; availableHeight: number; pageY: number };

type MentionComponentProps = {
  /** "normal" stands in the caller's layout. Any other lies over it, beside the caret: the caller spans the screen. */
  position?: 'absolute' | 'normal';
  offsetBottom?: number;
  offsetTop?: number;
  elementsPerPage?: number;
  /** Any but "handled" takes all the room that there is, whatever `elementsPerPage` says. */
  handleElementsNumberType?: string;
};

const KEYBOARD_HEIGHT = 280;
const SEARCH_DELAY = 200;

/** Finds people for the mention that is being written, and writes the one that is chosen. */
export function useHandleMentions({ setText, value, scrollYReference }: HandleMentionsOptions) {
  const [showMentions, setIsActive] = useState(false);
  const [mentionsViewProps, setMentionsViewProps] = useState<MentionsView>();
  const [data, setData] = useState<UserSummary[]>([]);
  const mention = useRef<MentionReport>(undefined);
  const { debounceAction } = useDebounceAction({ debounceTime: SEARCH_DELAY });
  const { requestStatus, request } = useRequest<UserSummary[], string>(
    async (text = '') => normalizeUsersDataList((await searchUsers(text)).objects),
    (users, text) => {
      if (mention.current?.text === text) setData(users);
    },
  );

  function onMentionInputChange(report?: MentionReport) {
    mention.current = report;
    setIsActive(Boolean(report));
    if (!report) {
      debounceAction();
      return setData([]);
    }
    const { text, pageY } = report;
    const upHeight = Math.max(pageY, 0) - (scrollYReference?.current ?? 0);
    const downHeight = screenHeight - upHeight - KEYBOARD_HEIGHT;
    const position = upHeight > downHeight ? 'up' : 'down';
    setMentionsViewProps({ position, availableHeight: Math.max(upHeight, downHeight), pageY });
    debounceAction(() => request(text));
  }

  function pick({ username }: UserSummary) {
    const start = mention.current?.startPointMention ?? 0;
    // The text may have grown since the report.
    const written = hasChangedInsideMention(value, start);
    onMentionInputChange();
    if (written?.startPointMention !== start) return;
    setText(`${value.slice(0, start)}${username} ${value.slice(written.endPointMention)}`);
  }

  const MentionComponent = useSlot<MentionComponentProps>((props) =>
    showMentions && mentionsViewProps && data.length > 0 ? (
      <MentionsList {...props} view={mentionsViewProps} users={data} onPress={pick} />
    ) : null,
  );
  return {
    onMentionInputChange,
    showMentions,
    setShowMentions: ({ active }: { active: boolean; type?: 'user-mention' }) => setIsActive(active),
    data,
    requestStatus,
    mentionsViewProps,
    MentionComponent,
  };
}

type MentionsListProps = MentionComponentProps & {
  view: MentionsView;
  users: UserSummary[];
  onPress: (user: UserSummary) => void;
};

function MentionsList({
  position = 'absolute',
  offsetBottom = 0,
  offsetTop = 0,
  elementsPerPage = 3,
  handleElementsNumberType = 'handled',
  view: { position: side, availableHeight, pageY },
  ...listProps
}: MentionsListProps) {
  const { styles } = useStyles(createStyleSheet);
  const maxItemsShown =
    handleElementsNumberType === 'handled'
      ? elementsPerPage
      : Math.max(0, availableHeight / DEFAULT_USER_MENTIONS_ROW_HEIGHT);
  const list = <MentionsListDrawer maxItemsShown={maxItemsShown} {...listProps} />;
  if (position === 'normal') return list;
  const place =
    side === 'up' ? { top: 0, height: Math.max(0, pageY - LINE_HEIGHT + offsetBottom) } : { top: pageY + offsetTop };
  return (
    <View style={[styles.layer, place]}>
      <View style={styles.background}>{list}</View>
    </View>
  );
}

/** An upward list ends above the line that is being written. */
const LINE_HEIGHT = 30;

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    layer: {
      position: 'absolute',
      zIndex: 1,
      right: 0,
      left: 0,
      justifyContent: 'flex-end',
      pointerEvents: 'box-none',
    },
    background: { backgroundColor: commonColor[colorScheme].surfaces.background },
  });
