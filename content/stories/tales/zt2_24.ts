/** Before the case "够不到的风筝". */
import { caseStory } from '../caseStory';

/**
 * Zhuoyun sees the costume's belt on a kite that a monkey cannot reach without a tower.
 */
export default caseStory({
  place: 'theatre',
  client: 'zhuoyun',
  arrives: '大家都抬着头，在看什么呀？',
  trouble: '风筝挂在戏台上，上面系着*戏服的腰带*！',
  plea: '小猴子会爬，可是它够不着……',
  answer: '那就搭一座塔！',
});
