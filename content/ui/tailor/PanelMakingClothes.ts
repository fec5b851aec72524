/** The tailor's shop. The room and the customer are behind these nodes; code slides the three groups of buttons. */
import {
  adFlag,
  atEdge,
  backButton,
  box,
  button,
  feature,
  group,
  hidden,
  holding,
  image,
  label,
  middle,
  otherGamesPlace,
  panel,
  pictureBox,
  progress,
  root,
  sprite,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_making_clothes/${name}.png`;
const PLATE = { width: 236, height: 132 };
const BUBBLE = { width: 150, height: 138 };

/** New: this customer's dress may be cut. */
const cutFlag = (name: string) => hidden(image(picture('scissors'), { name, x: 186, y: -26, width: 58, height: 58 }));
const help = (name: string, textName: string) =>
  button('帮她设计', { name, textName, size: 'large', width: 232, x: 122, y: -92 });

export default root([
  group({ centerX: 0, centerY: 0 }, [
    // What the customer brings besides her payment.
    box({ name: 'imageClothesNode', ...BUBBLE, x: -78, y: -168, anchorX: 1, anchorY: 1 }, [
      // It comes from the customer's mouth, on the right.
      image(picture('bubble'), { ...BUBBLE, x: BUBBLE.width, scaleX: -1 }),
      pictureBox(86, 86, { name: 'imageReward', x: BUBBLE.width / 2, y: 58, ...middle }),
    ]),
  ]),
  group({ centerX: 0, top: 12 }, [
    panel('card_gold', { name: 'spriteRewardNode', ...PLATE, y: 66, ...middle }, [
      label('完成奖励', 'name', 130, { x: 10, y: 12, height: 32, fontSize: 21 }),
      progress(128, 'pink', { name: 'barMask', countName: 'labelTitle', x: 12, y: 50 }),
      label('', 'note', 138, { name: 'labelTipTitle', x: 6, y: 88, height: 28, fontSize: 17 }),
      sprite(84, 84, { name: 'spriteReward', x: 144, y: 22 }),
    ]),
  ]),
  // The home button stays when the other buttons slide away.
  backButton({ name: 'buttonBack' }),
  atEdge('topLeftNode', { left: 0, top: 0 }, [otherGamesPlace({ y: 345 })]),
  atEdge('topRight', { right: 0, top: 0 }, [
    feature('suit', '手工衣柜', { name: 'buttonWardrobe', x: -56, y: 66, size: 76 }),
    feature('brush', '自由设计', { name: 'buttonFreeCreation', x: -56, y: 168, size: 76 }),
  ]),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    button('更换顾客', { name: 'buttonRefuse', tone: 'lilac', size: 'large', width: 212, x: -122, y: -92 }),
    hidden(holding(help('buttonAd', 'labelAd'), [adFlag(46, { x: -8, y: -14 }), cutFlag('spriteCutFlag1')])),
    holding(help('buttonHelp', 'labelHelp'), [cutFlag('spriteCutFlag2')]),
    label('剩余次数：10', 'onNight', 260, { name: 'labelRemainCount', x: -130, y: -42, height: 32, fontSize: 20 }),
  ]),
]);
