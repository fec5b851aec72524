/** Before the case "玉簪是谁的". */
import { caseStory } from '../caseStory';

/**
 * Dairong has nearly tripped over a jade hairpin; the last line hints at a bare head.
 */
export default caseStory({
  place: 'palace',
  client: 'dairong',
  arrives: '嗨！听说花园里有谜案？',
  trouble: '我踩到一支*玉簪*，差点摔一跤！',
  plea: '它的主人一定急坏了。你能找到她吗？',
  answer: '看看谁头上空空的！',
});
