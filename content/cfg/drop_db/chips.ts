/** The chips of character 12, by the quests that give them. */
import { all, gift, table } from './row';

const CHIPS = { 1201: 2, 1202: 2, 1203: 2, 1204: 2, 1205: 2, 1206: 1, 1207: 1, 1208: 2, 7047: 2 };

export default table(Object.entries(CHIPS).map(([quest, count]) => all(quest, gift('ningheng_chip', count))));
