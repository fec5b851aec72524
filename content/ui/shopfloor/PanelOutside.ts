/** The street. The countdown and the types of waste only show while things are sorted. */
import { image } from '../../kit';
import { accompanyFrame } from './frame';

const flowers = (side: 'left' | 'right') =>
  image(`res/ui/pnl_outside/flowers_${side}.png`, { x: side === 'left' ? -24 : -126, y: -112 });

export default accompanyFrame({ corners: { left: flowers('left'), right: flowers('right') }, own: [] });
