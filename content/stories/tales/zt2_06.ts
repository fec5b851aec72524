/** Before the case "看不见的字". */
import { caseStory } from '../caseStory';

/**
 * Tang's letter about a hidden treasure looks blank; the last line suggests a magnifying glass.
 */
export default caseStory({
  place: 'palaceHall',
  client: 'tang',
  arrives: '这封信上怎么一个字都没有？',
  trouble: '昨天明明有人写了*藏宝的地方*！',
  plea: '会不会是字太害羞，躲起来了？',
  answer: '找放大镜照一照！',
});
