/** The moon has fallen into the pond and lies under the leaves. Three frogs want these leaves as umbrellas. */
import { moonPond } from '../places';
import { puzzle, uncover } from '../recipes';
import { thing } from '../scene';

/**
 * Hides a moon under three leaves, each of which has its own frog to go to. Leaf and frog share a
 * theme, which is the clue: frontLeaf and middleFrog are both 'sun', although their names differ.
 * The leaves lie close around the moon at [278, 630], so moving it means moving them too. Each
 * frog sits one unit below its pad, such as 846 and 845, and the two belong together.
 */
export default puzzle(
  {
    name: '捞月亮',
    task: '一人一片荷叶，再把月亮捞起来！',
    theme: 'moon',
    backdrop: moonPond,
    ground: 420,
  },
  {
    moon: thing('moon', [278, 630], { size: 2.3 }),
    leftLeaf: thing('lotusLeaf', [165, 600], { size: 1.2, theme: 'candy' }),
    rightLeaf: thing('lotusLeaf', [392, 600], { size: 1.2, theme: 'moon' }),
    frontLeaf: thing('lotusLeaf', [278, 676], { size: 1.3, theme: 'sun' }),
    leftPad: thing('lotusPad', [95, 845], { size: 0.6 }),
    middlePad: thing('lotusPad', [278, 890], { size: 0.6 }),
    rightPad: thing('lotusPad', [460, 845], { size: 0.6 }),
    leftFrog: thing('frogWantsLeaf', [95, 846], { size: 1.15, theme: 'candy' }),
    middleFrog: thing('frogWantsLeaf', [278, 891], { size: 1.15, theme: 'sun' }),
    rightFrog: thing('frogWantsLeaf', [460, 846], { size: 1.15, theme: 'moon' }),
  },
  uncover('moon', { leftLeaf: 'leftFrog', rightLeaf: 'rightFrog', frontLeaf: 'middleFrog' }),
);
