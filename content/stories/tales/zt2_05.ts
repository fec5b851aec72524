/** Before the case "过河的石头". */
import { caseStory } from '../caseStory';

/**
 * Peizheng speaks for a frog whose stone path is gone; flowers on the stones suggest counting.
 */
export default caseStory({
  place: 'palace',
  client: 'peizheng',
  arrives: '呱呱？谁在唱歌？',
  trouble: '青蛙想去看荷花，可是*石头路*不见了！',
  plea: '石头上画着小花，好像是在数数呢。',
  answer: '一、二、三、四！',
});
