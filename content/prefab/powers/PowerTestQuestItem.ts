/** A quest of the fire or the water trial. */
import { box, button, icon, image, label, panel, TICK } from '../../kit';

/**
 * The normal row and the grey cover share this place, so the cover hides the row exactly. With 4
 * on each side, 492 fills the box's 500 and 84 fills its 92.
 */
const ROW = { width: 492, height: 84, x: 4, y: 4 };
const FLAG = { x: 18, y: 12, width: 62, height: 62 };

/**
 * Later children lie over earlier ones. The cover must follow the tick and the button to hide
 * them, and the flags come last so that a locked quest still shows its element.
 */
export default box({ width: 500, height: 92 }, [
  box({ name: 'nodeAll', width: 500, height: 92 }, [
    panel('row', { name: 'spriteBgNormal', ...ROW }, [
      label('', 'name', 270, { name: 'labelName', x: 88, y: 8, fontSize: 24, align: 'left' }),
      label('', 'body', 270, { name: 'labelDesc', x: 88, y: 42, height: 32, fontSize: 21, align: 'left' }),
    ]),
    image(TICK, { name: 'imageFinished', x: 424, y: 20, width: 52, height: 52 }),
    button('前往', { name: 'buttonGo', size: 'small', width: 112, x: 424, y: 46 }),
    // A locked quest also has the tick, which is under this cover.
    panel('row', { name: 'spriteBgGray', ...ROW }, [
      panel('well', { ...ROW, x: 0, y: 0 }),
      label('', 'name', 320, { name: 'labelLocked', x: 88, y: 22, height: 40, fontSize: 24, align: 'left' }),
      image(icon('locked'), { x: 420, y: 16, width: 52, height: 52 }),
    ]),
    image(icon('hot'), { name: 'spriteFlagFire', ...FLAG }),
    image(icon('water'), { name: 'spriteFlagWater', ...FLAG }),
  ]),
]);
