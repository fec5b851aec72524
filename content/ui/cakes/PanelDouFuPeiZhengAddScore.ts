/*
 * Offers energy for the staff in return for a video, or lets the player simply go on.
 */
import { box, button, image, label, middle, progress } from '../../kit';
import { LEFT, RIGHT, STAFF, TALK, talk } from './scene';

/**
 * Both bars have the same place and size. The pink one comes second and covers the gold one, so
 * gold is visible only where it reaches further. The label is anchored at its middle: its x is the
 * point below which the text is centred.
 */
export default talk(
  '裴筝法杖',
  [
    image(STAFF, { width: 120, height: 120, x: 354, y: 132, ...middle }),
    label('立即获得Zelvana能量', 'name', TALK.width, { x: TALK.x, y: 198, height: 34, fontSize: 22 }),
    box({ width: TALK.width, height: 96, x: TALK.x, y: 238 }, [
      progress(TALK.width, 'gold', { name: 'barMaskMore', height: 38 }),
      progress(TALK.width, 'pink', { name: 'barMask', countName: 'labelPercent', height: 38 }),
      label('', 'name', 120, { name: 'labelAdvScore', y: 48, height: 32, fontSize: 21, anchorX: 0.5 }),
    ]),
    button('继续游戏', { name: 'buttonContinue', tone: 'lilac', width: 214, ...LEFT }),
    button('获得能量', { name: 'buttonDoubleScoreAdv', sign: 'video', width: 232, ...RIGHT }),
  ],
  { hasClose: false },
);
