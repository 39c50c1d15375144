import { BattleTopic } from '@corvane/contract/battle';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { COMMON_STRINGS } from '@/texts/common-strings';

type TopicId = string | null | undefined;

const PICTURES = `${APP_HOSTS.staticAddress}/images/topics`;
export const TOPIC_ANCIENT_ROME_IMAGE = `${PICTURES}/topic_ancient_rome_v3.png`;
export const TOPIC_BRITAIN_IMAGE = `${PICTURES}/topic_britain_v3.png`;
export const TOPIC_COLONIAL_AMERICA_IMAGE = `${PICTURES}/topic_colonial_america_v3.png`;
export const TOPIC_UNITED_STATES_IMAGE = `${PICTURES}/topic_united_states_v3.png`;
/** Of a reader without a character. */
export const USER_CORVANE_PLACEHOLDER_IMAGE = `${PICTURES}/user_corvane_placeholder.png`;

/** "colonial-america" is shown as "Colonial America". */
export const formatTopicName = (text: string) =>
  text
    .split('-')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

const describeTopic = (id: BattleTopic, imageSource: string, blurhash: string) => ({
  id,
  title: formatTopicName(id),
  imageSource,
  blurhash,
});

/** In the order of their cards. */
export const BATTLE_TOPICS = [
  describeTopic(BattleTopic.AncientRome, TOPIC_ANCIENT_ROME_IMAGE, 'LDKUZP?ZyCrF3?x^xuRi0=r=R5pb'),
  describeTopic(BattleTopic.Britain, TOPIC_BRITAIN_IMAGE, 'LXI=7A%Ms:j@^-t7oeaf0gRkWBa}'),
  describeTopic(BattleTopic.ColonialAmerica, TOPIC_COLONIAL_AMERICA_IMAGE, 'LCIpl4+uZ$%#}cIrRkxZ00TJcEVY'),
  describeTopic(BattleTopic.UnitedStates, TOPIC_UNITED_STATES_IMAGE, 'LTK2LZ%L%etQlVxta#NH03kBMzRk'),
];

const findTopic = (topicId: TopicId) => BATTLE_TOPICS.find(({ id }) => id === topicId);

export const getFormattedTopicTitle = (topicId?: TopicId) =>
  findTopic(topicId)?.title ?? COMMON_STRINGS.battleScene.topic;

/** Nothing for a topic that this app doesn't know. */
export const getBattleTopicImageSource = (topicId: TopicId) =>
  topicId ? findTopic(topicId)?.imageSource : TOPIC_ANCIENT_ROME_IMAGE;

export const getBattleBackgroundImageSource = getBattleTopicImageSource;

export const getUserCorvanePlaceholderImageSource = () => USER_CORVANE_PLACEHOLDER_IMAGE;
