/** The share block of result screens. Its component finds the parts by these names and shows what fits. */
import { button, icon, kit, middle } from './buttons';
import { middleRow } from './layout';
import { box, called, type Extra, group, image, label, type ViewNode } from './node';
import { touch } from './theme/metrics';

const width = 270;
const height = 84;

/** The share block is placed by the middle of its share button. The reward is above it, the "no thanks" below. */
export const shareBlock = (extra: Extra, style: 'note' | 'onNight' = 'note'): ViewNode => {
  const face = [
    image(kit('btn_pink_large'), { width, height }),
    image(kit('sign_share'), { x: 22, y: (height - 38) / 2, width: 38, height: 38 }),
    called('shareBtnName', label('分 享', 'button', width - 100, { x: 58, height: height - 8 })),
  ];
  const reward = middleRow({ gap: 4, y: -height / 2 - 42 }, [
    image(icon('diamond'), { width: 28, height: 28 }),
    label('每日前3次分享奖励10钻石', style, 226, { align: 'left', fontSize: 18 }),
  ]);
  return group({ name: 'shareLayout', ...extra }, [
    called('shareTip', reward),
    called('buttonShare', box({ width, height, ...middle }, face)),
    called(
      'buttonNoTks',
      box({ width: 200, height: touch, ...middle, y: height / 2 + touch / 2 }, [
        label('不了，谢谢', style, 200, { height: touch, fontSize: 21 }),
      ]),
    ),
  ]);
};

/** The end of a dialog: its only button, or else the offer to share, which also needs the room around it. */
export const okOrShare = (text: string): ViewNode => {
  const place = { x: width / 2, y: 84 };
  return box({ width, height: 150 }, [
    button(text, { name: 'buttonOk', size: 'large', width: 240, ...place }),
    shareBlock(place),
  ]);
};
