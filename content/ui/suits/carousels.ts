/** The pages on which the player turns from one suit to the next. */
import { group, roundButton } from '../../kit';
import { partsBelow, preview, SUIT_PART } from './stage';

const arrows = [
  group({ left: 0, centerY: -40 }, [roundButton('left', { name: 'buttonPre1', x: 48 })]),
  group({ right: 0, centerY: -40 }, [roundButton('right', { name: 'buttonNext1', x: -48 })]),
];
const carousel = preview({ below: partsBelow(SUIT_PART, 2), more: arrows });

export default { PanelSuitDetailAccompany: carousel, PanelSuitDetailDIY: carousel };
