/** Before the case "撕碎的海报". */
import { caseStory } from '../caseStory';

/**
 * Kecen needs tonight's torn poster pieced together and remembers only that it shows a castle.
 */
export default caseStory({
  place: 'theatre',
  client: 'kecen',
  arrives: '咦，谁把纸撕成了一片一片？',
  trouble: '是今晚的*海报*！拼不好，就没人知道演什么啦！',
  plea: '我只记得上面有一座城堡。',
  answer: '拼图我最拿手！',
});
