/** Says that the room is full of wall decorations or furniture. */
import { box, button, dialog, hidden, image, label, progress, stack } from '../../kit';

/**
 * The picture's path joins theme and name: `starry` and `window` give
 * `res/icon_room/starry_window.png`, so a pair needs a picture of that name.
 */
const thing = (theme: string, name: string, x: number, y: number, size: number) =>
  image(`res/icon_room/${theme}_${name}.png`, { x, y, width: size, height: size });
/** A heap of things, which shows that nothing more fits in the room. */
const heap = (name: string, things: readonly (readonly [string, string])[]) =>
  hidden(
    box({ name, width: 330, height: 170 }, [
      ...things.slice(0, 3).map(([theme, form], i) => thing(theme, form, 20 + i * 96, 0, 100)),
      ...things.slice(3).map(([theme, form], i) => thing(theme, form, 62 + i * 96, 58, 112)),
    ]),
  );

/**
 * Both heaps start hidden and share the stack, so code shows the one that fits the case. In a heap
 * the first three things form the back row, and the other two stand in front, 58 lower. These are
 * 112 high and end at 170, the heap's full height. The bar starts at value 1.
 */
export default dialog({
  title: '提示',
  body: [
    stack({}, [
      heap('spriteWallHangings', [
        ['starry', 'window'],
        ['bear', 'clock'],
        ['garden', 'portrait'],
        ['princess', 'shelf'],
        ['strawberry', 'garland'],
      ]),
      heap('spriteFurniture', [
        ['princess', 'wardrobe'],
        ['garden', 'lamp'],
        ['mermaid', 'vanity'],
        ['strawberry', 'sofa'],
        ['bear', 'toy'],
      ]),
    ]),
    progress(300, 'mint', { value: 1, height: 40, countName: 'labelProgress' }),
    label('', 'body', 400, { name: 'labelTips', height: 80, wordWrap: true }),
  ],
  buttons: [button('确 定', { name: 'buttonSure', width: 200 })],
});
