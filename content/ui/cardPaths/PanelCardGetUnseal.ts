/** A sealed card under its chains. */
import {
  button,
  cardFace,
  cardHeight,
  column,
  group,
  hidden,
  image,
  label,
  middle,
  priced,
  root,
  roundButton,
} from '../../kit';

/**
 * The y is that of the card's middle, from the middle of the screen. The light, the lock and the
 * choices are all placed from it, so they move along with the card.
 */
const CARD = { width: 270, y: -84 };
const HEIGHT = cardHeight(CARD.width);
/**
 * Has to match the size of the chain pictures: it isn't passed to them, it just centres them.
 */
const CHAIN = { width: 380, height: 460 };
const CHOICE = 330;
const way = (name: string) => `res/ui/card_way/${name}.png`;
/**
 * Placed by its corner, half of CHAIN up and to the left (-190, -230), so that its middle is on
 * the card's.
 */
const chain = (number: number) =>
  image(way(`chain${number}`), { name: `spriteChain${number}`, x: -CHAIN.width / 2, y: -CHAIN.height / 2 });

/**
 * The lock and chains come after the card to lie over it, in a group of their own, so they can go
 * while the card stays. The two buttons at y 44 share one place and both start hidden.
 */
export default root([
  image('res/ui/pnl_card_get/sky.jpg', { name: 'mask' }),
  image(way('seal_light'), { name: 'bg', ...middle, centerX: 0, centerY: CARD.y }),
  group({ centerX: 0, centerY: CARD.y }, [
    label('解开所有锁链，获得限定卡牌', 'onNight', 520, { x: -260, y: -HEIGHT / 2 - 118, fontSize: 28, height: 44 }),
    cardFace({ name: 'boxCard', width: CARD.width, ...middle }),
  ]),
  group({ name: 'boxLock', centerX: 0, centerY: CARD.y }, [
    chain(1),
    chain(2),
    image(way('lock'), { name: 'spriteLock', ...middle }),
  ]),
  group({ centerX: 0, centerY: CARD.y + HEIGHT / 2 + 84 }, [
    column({ name: 'layoutUnlock', gap: 14, live: true, x: -CHOICE / 2 }, [
      priced('开一条锁链', 150, { name: 'buttonBuyUnlock', width: CHOICE }),
      button('免费开锁链', { name: 'buttonAdvUnlock', sign: 'video', width: CHOICE }),
    ]),
    hidden(button('好 的', { name: 'buttonOk', y: 44 })),
    group({ name: 'boxGetCard' }, [hidden(button('领 取', { name: 'buttonGetCard', y: 44 }))]),
  ]),
  group({ right: 0, top: 0 }, [roundButton('close', { name: 'buttonClose', x: -52, y: 58 })]),
]);
