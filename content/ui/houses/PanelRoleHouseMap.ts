/** The map of the little town with the seven houses. */
import { HOUSE_SIZE, TOWN } from '../../art/scenes/town/plan';
import {
  adFlag,
  backButton,
  backdrop,
  box,
  group,
  hidden,
  image,
  kit,
  otherGamesPlace,
  plate,
  pressable,
  ribbon,
  root,
  swinging,
  type ViewNode,
} from '../../kit';

const PLATE = { width: 132, height: 42 };

/** What is visible while an ad must open the house: mist around its foot, and the ad's flag. */
const closed = (index: number): ViewNode =>
  hidden(
    box({ name: `spriteAd${index}`, ...HOUSE_SIZE }, [
      image('res/ui/pnl_role_house_map/mist.png', { x: -5, y: HOUSE_SIZE.height - 74 }),
      adFlag(48, { name: `spriteAdFlag${index}`, x: HOUSE_SIZE.width - 76, y: HOUSE_SIZE.height - 72 }),
    ]),
  );

/** Clouds drift and boats rock, forever. */
const drifting = (x: number, y: number, way: number, seconds: number): ViewNode =>
  swinging(image('res/ui/pnl_role_house_map/cloud.png', { x, y }), seconds, 'x', x + way);
const boat = (x: number, y: number, size: number, seconds: number): ViewNode =>
  swinging(
    image('res/ui/pnl_role_house_map/boat.png', { x, y, scale: size, rotation: -6, anchorX: 0.5, anchorY: 0.9 }),
    seconds,
    'rotation',
    6,
    'EaseOut',
  );

const houses = TOWN.map(({ id, name, x, y }, place) => {
  const index = place + 1;
  return pressable(
    box({ name: `buttonHouse${index}`, ...HOUSE_SIZE, x, y }, [
      image(`res/ui/pnl_role_house_map/${id}.png`),
      index > 2 && closed(index),
      plate('pill', name, PLATE.width, PLATE.height, { centerX: 0, y: HOUSE_SIZE.height - 30, fontSize: 23 }),
      id === 'House_KC' && image(kit('flag_hot'), { name: 'nodeRoleHouseHot1', x: 8, y: -6 }),
    ]),
    1.06,
  );
});

export default root([
  backdrop('res/ui/pnl_role_house_map/bg.jpg'),
  group({ centerX: 0, centerY: 0 }, [
    drifting(-250, -478, 130, 22),
    drifting(120, -520, -110, 27),
    boat(8, 400, 0.8, 1.9),
    boat(-310, 490, 1.1, 2.3),
    ...houses,
  ]),
  ribbon('仙子小镇', { top: 44 }),
  // The strip has room for one game, between the back button and the first house.
  otherGamesPlace({ left: 0, top: 98 }),
  backButton(),
]);
