import {
  box,
  button,
  dialog,
  group,
  hidden,
  image,
  kit,
  label,
  middle,
  panel,
  pressable,
  sprite,
  stack,
} from '../../kit';

const addPoints = (holder: string, name: string, width: number, flag?: string) =>
  hidden(
    box({ name: holder, width, height: 84 }, [
      button('加10分', {
        name,
        tone: 'gold',
        size: 'large',
        sign: 'video',
        signName: flag,
        width,
        x: width / 2,
        y: 42,
      }),
    ]),
  );

/** The tick box that says whether the pink button plays an ad. */
const tick = hidden(
  box({ name: 'spriteRewardLayout', width: 240, height: 64, x: 130, y: 500 }, [
    pressable(
      box({ name: 'buttonRewardBox', width: 240, height: 64, x: 120, y: 32, ...middle }, [
        panel('input', { width: 44, height: 44, y: 10 }),
        image('res/ui/pnl_common/gou.png', { name: 'spriteRewardConfirm', x: 5, y: 15, width: 34, height: 34 }),
      ]),
    ),
    label('需要视频加分', 'note', 180, { name: 'labelRewardHint', x: 54, y: 12, height: 40, fontSize: 20 }),
  ]),
);

const view = dialog({
  title: '造型完成',
  width: 500,
  body: [
    stack({ width: 240, height: 230 }, [
      image(kit('doily'), { width: 230, height: 230 }),
      sprite(160, 160, { name: 'head' }),
    ]),
    label('', 'name', 420, { name: 'labelWish', height: 40 }),
  ],
  buttons: [
    addPoints('nodeAdv', 'buttonAdv', 196, 'spriteAdFlag'),
    addPoints('nodeAdvStrict', 'buttonAdvStrict', 196),
    button('给她看看', { name: 'buttonOk', size: 'large', width: 210 }),
  ],
  close: 'buttonClose',
  over: [tick, group({ name: 'spriteBannerBtn', x: 250, y: 540 })],
});
const [mask, paper] = view.children!;

export default {
  ...view,
  children: [mask!, image(kit('clear'), { name: 'imageBg', left: 0, right: 0, top: 0, bottom: 0 }), paper!],
};
