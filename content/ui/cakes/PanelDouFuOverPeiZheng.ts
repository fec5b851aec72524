/*
 * Closes a run for the staff: shows the energy so far and offers to go on or to revive the dancer.
 */
import { button, group, image, label, middle } from '../../kit';
import { energyBar, LEFT, revive, STAFF, TALK, talk } from './scene';

/**
 * The staff is placed by its middle, and 354 is the middle of the column: 236 + 236 / 2.
 */
export default talk('跳糕糕', [
  image(STAFF, { width: 120, height: 120, x: 354, y: 132, ...middle }),
  label('裴筝法杖', 'name', TALK.width, { x: TALK.x, y: 196, fontSize: 24 }),
  energyBar(TALK.width, { x: TALK.x, y: 238 }),
  group({ name: 'nodeFail' }, [
    label('胜利就在前方！', 'body', TALK.width, { x: TALK.x, y: 306, height: 40, fontSize: 26 }),
    button('继续游戏', { name: 'buttonContinue', tone: 'lilac', width: 214, ...LEFT }),
    revive,
  ]),
]);
