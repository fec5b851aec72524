/** The result of a companion game: the character in a glow, the coins, and up to three awards beside her. */
import {
  besideClose,
  box,
  called,
  dialog,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  nativeAd,
  okOrShare,
  palette,
  panel,
  rays,
  ribbon,
  sprite,
  wholeScreen,
} from '../../kit';

const WIDTH = 500;

const award = (index: number) =>
  hidden(
    panel('card_gold', { width: 96, height: 96, y: 50 + 102 * index, ...middle }, [
      called('icon', sprite(76, 76, { x: 10, y: 4 })),
      called('count', label('', 'caption', 88, { x: 4, y: 64 })),
    ]),
  );

export default dialog({
  width: WIDTH,
  close: 'buttonClose',
  isParty: true,
  behind: hidden(box({ name: 'buttonFullScreenShare', ...wholeScreen })),
  body: [
    box({ width: 440, height: 360 }, [
      rays({ x: 220, y: 190, width: 400, height: 400 }),
      image(kit('doily'), { x: 70, y: 44 }),
      sprite(232, 332, { name: 'spriteRole', x: 104, y: 26 }),
      group({ name: 'awardList', x: 392, y: 40 }, [award(0), award(1), award(2)]),
    ]),
    panel('pill', { width: 340, height: 64 }, [
      label('获得金币：', 'name', 140, { x: 22, y: 12 }),
      image(icon('coin'), { x: 160, y: 2, width: 58, height: 58 }),
      label('0', 'count', 110, { name: 'myCoins', x: 220, y: 6, fontSize: 36, align: 'left', color: palette.berry }),
    ]),
    okOrShare('好的'),
  ],
  over: [
    ribbon('不错不错，继续努力！', { textName: 'titleLabel', width: besideClose(WIDTH), top: -26 }),
    nativeAd('advNode', { centerX: 0, bottom: -210 }),
  ],
});
