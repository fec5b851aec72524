/** A quest that pays chips of character 12. */
import { box, button, hidden, holding, icon, image, label, panel, progress, redDot, sprite } from '../../kit';

const at = { size: 'small', width: 112, x: 438, y: 52 } as const;

export default box({ width: 520, height: 112 }, [
  panel('row', { name: 'imageBg', width: 512, height: 102, x: 4, y: 4 }, [
    sprite(74, 74, { name: 'imageIcon', x: 16, y: 13 }),
    hidden(image(icon('star'), { name: 'spriteSpecial', x: 10, y: 8, width: 86, height: 86 })),
    label('', 'name', 270, { name: 'labelQuestName', x: 104, y: 12, height: 34, fontSize: 22, align: 'left' }),
    box({ name: 'nodeProgress', width: 250, height: 32, x: 104, y: 54 }, [
      progress(250, 'gold', { name: 'barMaskProgress', countName: 'labelProgress' }),
    ]),
    button('前往', { name: 'buttonGo', tone: 'lilac', ...at }),
    hidden(holding(button('领取', { name: 'buttonReceive', ...at }), [redDot(100, 12)])),
  ]),
]);
