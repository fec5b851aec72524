/** Before the case "一兔一灯笼". */
import { caseStory } from '../caseStory';

/**
 * Yao needs exactly as many lanterns as rabbits, so the last line says to count ears.
 */
export default caseStory({
  place: 'palace',
  client: 'yao',
  arrives: '哇，今天是灯会吗？',
  trouble: '小兔们都来了，可是*灯笼*一盏都没亮！',
  plea: '多了浪费，少了有兔子会哭。该点几盏？',
  answer: '数一数兔耳朵！',
});
