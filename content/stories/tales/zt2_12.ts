/** Before the case "宝宝找妈妈". */
import { caseStory } from '../caseStory';

/**
 * Dairong reports babies lost in the desert fog; the last line says to match by likeness.
 */
export default caseStory({
  place: 'dunes',
  client: 'dairong',
  arrives: '怎么到处都是呜呜的哭声？',
  trouble: '沙漠起雾了，*宝宝们*找不到妈妈了！',
  plea: '它们都说自己的妈妈最好看，这怎么找呀？',
  answer: '长得像就对了！',
});
