/** A quest of the new year. */
import { box, button, hidden, holding, image, label, panel, progress, redDot, sprite } from '../../kit';

const at = { size: 'small', width: 112, x: 426, y: 64 } as const;

export default box({ width: 500, height: 140 }, [
  panel('row', { name: 'imageBg', width: 492, height: 128, x: 4, y: 4 }, [
    sprite(84, 84, { name: 'imageIcon', x: 16, y: 20 }),
    label('', 'name', 250, { name: 'labelQuestName', x: 112, y: 12, height: 34, fontSize: 23, align: 'left' }),
    label('', 'note', 250, { name: 'labelDesc', x: 112, y: 46, height: 28, align: 'left' }),
    box({ name: 'nodeProgress', width: 250, height: 32, x: 112, y: 78 }, [
      progress(250, 'gold', { name: 'barMaskProgress', countName: 'labelProgress' }),
    ]),
    button('前往', { name: 'buttonGo', tone: 'lilac', ...at }),
    hidden(holding(button('领取', { name: 'buttonReceive', ...at }), [redDot(100, 12)])),
    hidden(image('res/ui/pnl_phone/seal_served.png', { name: 'nodeReceived', x: 376, y: 18, width: 100, height: 92 })),
  ]),
]);
