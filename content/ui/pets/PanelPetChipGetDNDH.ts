/** The chips of the fox, and where they are won. */
import { box, button, dialog, label } from '../../kit';
import { petChips } from './chips';

const WIDTH = 440;
/**
 * nodeGet and the two tips are all laid out in this one area and overlap, so only one of them can
 * be readable at a time. Code finds them by name to choose it.
 */
const FOOT = { width: WIDTH, height: 166 };
/**
 * Words that stand where the button otherwise is: 80 high from y 36, they end at 116 and stay
 * inside the foot's 166.
 */
const tips = (name: string, words: string) =>
  label(words, 'body', WIDTH, { name, height: 80, y: 36, wordWrap: true, fontSize: 23 });

export default dialog({
  title: '缎狐碎片',
  width: 500,
  close: 'buttonClose',
  body: [
    petChips(3, 'pet_dndh_chip'),
    box(FOOT, [
      box({ name: 'nodeGet', ...FOOT }, [
        label('装扮房间，就能领缎狐碎片哦\n（看广告或150钻石）', 'body', WIDTH, {
          height: 64,
          wordWrap: true,
          fontSize: 23,
        }),
        button('去装扮', { name: 'buttonDressUpRoom', width: 250, x: WIDTH / 2, y: 122 }),
      ]),
      tips('nodeDressUpRoomTips', '装扮房间并保存，就能领缎狐碎片哦\n（看广告或150钻石）'),
      tips('nodeTestTips', '完成祈福，就能领缎狐碎片哦\n（看广告或150钻石）'),
    ]),
  ],
});
