/** The chips of the fox, and where they are won. */
import { box, button, dialog, label } from '../../kit';
import { petChips } from './chips';

const WIDTH = 440;
const FOOT = { width: WIDTH, height: 150 };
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
        label('装扮房间，就能获得缎狐碎片哦', 'body', WIDTH, { height: 40, fontSize: 23 }),
        button('去装扮', { name: 'buttonDressUpRoom', width: 250, x: WIDTH / 2, y: 100 }),
      ]),
      tips('nodeDressUpRoomTips', '装扮房间并保存，就能获得缎狐碎片哦'),
      tips('nodeTestTips', '完成祈福，就能获得缎狐碎片哦'),
    ]),
  ],
});
