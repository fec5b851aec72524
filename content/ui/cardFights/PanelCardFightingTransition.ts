/*
 * Sets the two fighters diagonally across the ring, the opponent up and to the left, the player's
 * down and to the right, with the VS picture between them.
 */
import { group, icon, image, middle, root } from '../../kit';
import { cardRing, fightPicture, figure } from './ring';

/** The pictures are 560 x 800. */
const WIDTH = 490;
/**
 * 490 x 700 keeps the proportions of the pictures: both sides are 0.875 of 560 x 800.
 */
const HEIGHT = 700;

export default root([
  cardRing,
  group({ centerX: 0, centerY: 0 }, [
    figure('spriteEnemyRole', WIDTH, HEIGHT, { x: -112, y: -110 }),
    image(fightPicture('morning'), { centerX: 0, y: -90 }),
    figure('spriteMyRole', WIDTH, HEIGHT, { x: 112, y: 428 }),
    image(fightPicture('vs'), { name: 'spriteVS', ...middle, x: -14 }),
  ]),
  group({ name: 'nodeLeftTop', left: 0, top: 0 }, [image(icon('battle'), { x: 14, y: 16, width: 84, height: 84 })]),
]);
