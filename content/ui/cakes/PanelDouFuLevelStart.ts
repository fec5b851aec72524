/*
 * Tells the player before a run what counts in it: a number to reach, or the height that fills the
 * energy.
 */
import { button, gridAdPlace, group, label } from '../../kit';
import { CENTER, energyBar, TALK, talk, target } from './scene';

/**
 * The target and the advice overlap in the column beside the dancer, so they are for different
 * runs. The dancer's node has its own name here, not the default of `talk`.
 */
export default talk(
  '准备好了吗？',
  [
    target(150),
    group({ name: 'nodePeiZhengJump', x: TALK.x, y: 130 }, [
      label('跳得越高，\n收集越快哦！', 'body', TALK.width, { height: 84, fontSize: 26 }),
      energyBar(TALK.width, { y: 104 }),
    ]),
    button('确 定', { name: 'buttonOk', size: 'large', width: 250, ...CENTER }),
    gridAdPlace({ x: 180, y: 600 }),
  ],
  { dancer: 'nodeAnim' },
);
