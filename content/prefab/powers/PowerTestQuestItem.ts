/** A quest of the fire or the water trial. */
import { box, button, group, icon, image, label, middle, panel } from '../../kit';

const FLAG = { x: 18, y: 12, width: 62, height: 62 };

export default box({ width: 500, height: 92 }, [
  box({ name: 'nodeAll', width: 500, height: 92 }, [
    panel('well', { name: 'spriteBgGray', width: 492, height: 84, x: 4, y: 4 }, [
      label('', 'name', 320, { name: 'labelLocked', x: 88, y: 22, height: 40, fontSize: 24, align: 'left' }),
    ]),
    panel('row', { name: 'spriteBgNormal', width: 492, height: 84, x: 4, y: 4 }, [
      label('', 'name', 270, { name: 'labelName', x: 88, y: 8, height: 34, fontSize: 24, align: 'left' }),
      label('', 'body', 270, { name: 'labelDesc', x: 88, y: 42, height: 32, fontSize: 21, align: 'left' }),
    ]),
    image(icon('hot'), { name: 'spriteFlagFire', ...FLAG }),
    image(icon('water'), { name: 'spriteFlagWater', ...FLAG }),
    image('res/ui/pnl_common/gou.png', { name: 'imageFinished', x: 424, y: 20, width: 52, height: 52 }),
    group({ x: 424, y: 46 }, [button('前往', { name: 'buttonGo', size: 'small', width: 112, ...middle })]),
  ]),
]);
