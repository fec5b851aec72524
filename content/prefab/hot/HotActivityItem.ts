/** An activity: its picture, and a button below the title. */
import { adFlag, box, button, hidden, holding, image, kit, sprite } from '../../kit';

const SIZE = { width: 492, height: 188 } as const;
const GO = { size: 'small', width: 158, x: 374, y: 134 } as const;
const flag = { x: 8, y: -8 } as const;

export default box({ ...SIZE, height: SIZE.height + 8 }, [
  sprite(SIZE.width, SIZE.height, { name: 'spriteBg' }),
  hidden(image(kit('flag_hot'), { name: 'spriteHotFlag', x: 12, y: 10 })),
  hidden(image(kit('flag_fresh'), { name: 'spriteNewFlag', x: 12, y: 10 })),
  hidden(button('前 往', { name: 'buttonGo', ...GO })),
  hidden(
    holding(button('解锁', { name: 'buttonUnlock', tone: 'gold', ...GO }), [
      adFlag(36, { name: 'spriteAdFlag', ...flag }),
    ]),
  ),
  hidden(
    holding(button('前往', { name: 'buttonGoAd', tone: 'gold', ...GO }), [
      adFlag(36, { name: 'spriteAdFlag1', ...flag }),
    ]),
  ),
]);
