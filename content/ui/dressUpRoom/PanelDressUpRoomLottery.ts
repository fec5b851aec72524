/** The wheel of furniture coins. Its host stands in the middle, and twenty prizes turn around her. */
import { placeOn } from '../../furniture/wheel';
import {
  box,
  button,
  called,
  currencyPlace,
  type Extra,
  group,
  image,
  label,
  mask,
  middle,
  panel,
  root,
  roundButton,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_dress_up_room/${name}.png`;
const itemIcon = (name: string) => `res/icon/${name}.png`;
/**
 * The wheel is divided evenly: slot 5 lies at 5 / 20 = 0.25 of the way round and is called
 * `node6`, because the names count from 1.
 */
const SLOTS = 20;
/**
 * Half sizes, because the places are counted from the middle of the wheel, where the surrounding
 * group has its origin.
 */
const TRACK = { halfWidth: 215, halfHeight: 296, corner: 146 };

/**
 * Used for the box and for its picture, so the two keep one size.
 */
const BUBBLE = { width: 196, height: 132 };
/**
 * `extra` is spread last, so a caller can set x and a node name or override the shared y. The icon
 * is 58 high on a pill of 52 and stands out by 3 above and below.
 */
const counter = (labelName: string, icon: string, extra: Extra) =>
  panel('pill', { width: 150, height: 52, y: 408, ...middle, ...extra }, [
    image(itemIcon(icon), { y: -3, width: 58, height: 58 }),
    label('0', 'count', 84, { name: labelName, x: 58, y: 10, height: 32, fontSize: 25 }),
  ]);

/**
 * The slots are empty groups, ready to hold prizes. The bubble's anchor lies near its lower edge,
 * about 82 across and 124 down, so scaling it moves the rest and keeps that point beside the host.
 * `nodeSpine` comes before the bubble and lies behind it.
 */
export default root([
  mask(),
  box({ name: 'bg', width: 560, height: 1000, ...middle, centerX: 0, centerY: 0 }, [
    group({ x: 280, y: 486 }, [
      image(picture('wheel'), { centerX: 0, centerY: 0 }),
      group(
        { name: 'nodeWheel' },
        Array.from({ length: SLOTS }, (_, slot) => called(`node${slot + 1}`, group(placeOn(TRACK, slot / SLOTS)))),
      ),
      group({ name: 'nodeSpine', y: 122 }),
      box({ name: 'nodeBubble', ...BUBBLE, x: -34, y: -126, anchorX: 0.42, anchorY: 0.94 }, [
        image(picture('bubble'), BUBBLE),
        label('获得家具币，\n兑换更多\n装扮部件！', 'name', BUBBLE.width - 16, {
          x: 8,
          y: 8,
          height: 94,
          fontSize: 20,
          wordWrap: true,
        }),
      ]),
      group({ name: 'spriteDouble', x: 124, y: -34 }, [
        image(itemIcon('dress_up_room_lottery_double'), { x: -40, y: -40, width: 80, height: 80 }),
        label('x2', 'button', 70, { x: -35, y: 14, height: 38 }),
      ]),
      button('转 动', { name: 'buttonStart', size: 'large', width: 210, y: 190 }),
      counter('labelTicketCount', 'dress_up_room_lottery_ticket', { x: -96 }),
      counter('labelExchangeCount', 'room_part_exchange_energy', { name: 'nodeExchange', x: 96 }),
      roundButton('info', { name: 'buttonTips', x: 232, y: 408 }),
      roundButton('close', { name: 'buttonClose', x: 238, y: -346 }),
    ]),
  ]),
  currencyPlace('nodeCurrency'),
]);
