/** The board on which the player paints a picture for the house. */
import { backdrop, box, button, image, middle, panel, pressable, root, sprite } from '../../kit';

const picture = (name: string) => `res/ui/pnl_house_gifts/${name}.png`;
/**
 * The colour keeps its capital in the node's name but not in the file's: `Red` gives `buttonRed`
 * and `crayon_red.png`. Steps of 94 leave 10 between crayons, and the fifth is at 72 + 4 * 94 =
 * 448.
 */
const crayon = (color: string, index: number) =>
  pressable(
    box({ name: `button${color}`, width: 84, height: 124, x: 72 + index * 94, y: 680 }, [
      image(picture(`crayon_${color.toLowerCase()}`), { x: 42, y: 62, ...middle }),
    ]),
    1.12,
  );

/**
 * The crayons come after the card, so they lie on it. `map` hands each one its index, so the order
 * of the colours is their order on the screen.
 */
export default root([
  backdrop('res/ui/scene/workshop.jpg'),
  box({ name: 'bg', width: 520, height: 850, ...middle, centerX: 0, centerY: 0 }, [
    image(picture('easel'), { x: 30 }),
    sprite(390, 546, { name: 'nodeDraw', x: 65, y: 27 }),
    panel('card', { x: 10, y: 598, width: 500, height: 150 }),
    ...['Red', 'Yellow', 'Green', 'Blue', 'Purple'].map(crayon),
    button('清理画板', { name: 'buttonClear', tone: 'lilac', sign: 'again', width: 220, x: 142, y: 800 }),
    button('画好了', { name: 'buttonClose', width: 220, x: 382, y: 800 }),
  ]),
]);
