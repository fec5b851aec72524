/** A visitor in the shop, and in the bubble above her the nails that she wishes for. */
import {
  adFlag,
  atEdge,
  backButton,
  button,
  group,
  hidden,
  holding,
  image,
  label,
  middle,
  middleRow,
  plate,
  root,
  tones,
} from '../../kit';
import { pictureOf } from './tools';

const onGold = { strokeColor: tones.gold.line, height: 62 };
/** The button has a different text for channels that require the ad to be mentioned. */
const change = holding(button('', { name: 'buttonAdvChange', tone: 'gold', width: 212 }), [
  group({ name: 'adv' }, [adFlag(38, { x: 28, y: 14 }), label('换一位', 'button', 120, { ...onGold, x: 66, y: 2 })]),
  hidden(group({ name: 'advHeadline' }, [label('看视频换一位', 'button', 190, { ...onGold, x: 11, y: 2 })])),
]);

export default root([
  atEdge('topNode', { right: 0, top: 0 }, [
    group({ name: 'nodePreview', x: -112, y: 158, scale: 0.84 }, [
      image(pictureOf('dream'), middle),
      image(pictureOf('dream_mask'), { name: 'spritePreviewMask', ...middle }),
      group({ name: 'nodePreviewAvatar', x: 5, y: -32, scale: 0.45 }),
      plate('pill', '想要的美甲', 150, 40, { x: -75, y: 96, fontSize: 21 }),
    ]),
  ]),
  backButton({ x: 43, y: 52, slider: 'topLeftNode' }),
  group({ centerX: 0, bottom: 0 }, [
    group({ name: 'bottomNode' }, [
      middleRow({ name: 'layoutBtns', gap: 26, y: -80 }, [
        change,
        button('开始美甲', { name: 'buttonStart', width: 230 }),
      ]),
    ]),
    hidden(
      group({ name: 'nodeTips' }, [
        plate('pill', '新美甲真漂亮，快看看吧！', 420, 54, { x: -210, y: -240, textName: 'labelTips' }),
        button('太美了', { name: 'buttonOk', y: -116, width: 230 }),
        middleRow({ name: 'layout', gap: 26, y: -150 }, [
          button('不用了', { name: 'buttonGiveUp', tone: 'lilac', width: 200 }),
          // The video brings a piece of the book, so the button shows it.
          holding(button('领碎片', { name: 'buttonAd', sign: 'video', width: 230 }), [
            image('res/icon/alzs_chip.png', { x: 180, y: -34, width: 68, height: 68 }),
          ]),
        ]),
      ]),
    ),
  ]),
]);
