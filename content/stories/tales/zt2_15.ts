/** Before the case "毛毛虫的袜子". */
import { caseStory } from '../caseStory';

/**
 * Ningheng must knit socks for a caterpillar but never asked how many feet it has.
 */
export default caseStory({
  place: 'dunes',
  client: 'ningheng',
  arrives: '阿嚏！谁的脚这么冷？',
  trouble: '是毛毛虫！它说脚冷，要我织*袜子*。',
  plea: '可我忘了问，它到底有几只脚呢？',
  answer: '数一数就知道！',
});
