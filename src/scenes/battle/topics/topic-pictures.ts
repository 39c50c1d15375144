type TopicId = string | null | undefined;

const HEADERS = new Map<TopicId, number>([
  ['ancient-rome', require('../../../../assets/assets/multiplayer/header_ancient_rome.webp')],
  ['britain', require('../../../../assets/assets/multiplayer/header_britain.webp')],
  ['colonial-america', require('../../../../assets/assets/multiplayer/header_colonial_america.webp')],
  ['united-states', require('../../../../assets/assets/multiplayer/header_united_states.webp')],
]);
const DEFAULT_HEADER: number = require('../../../../assets/assets/multiplayer/header_default.png');

const BRITAIN_RIBBON: number = require('../../../../assets/assets/multiplayer/ribbon_britain.webp');
const RIBBONS = new Map<TopicId, number>([
  ['ancient-rome', require('../../../../assets/assets/multiplayer/ribbon_ancient_rome.webp')],
  ['colonial-america', require('../../../../assets/assets/multiplayer/ribbon_colonial_america.webp')],
  ['united-states', require('../../../../assets/assets/multiplayer/ribbon_united_states.webp')],
]);

/** The topic's name in letters, above its search and among the topics. */
export const getBattleHeaderImageSource = (topicId: TopicId) => HEADERS.get(topicId) ?? DEFAULT_HEADER;

/** The topic's name on the ribbon of a result. */
export const getBattleRibbonImageSource = (topicId: TopicId) => RIBBONS.get(topicId) ?? BRITAIN_RIBBON;
