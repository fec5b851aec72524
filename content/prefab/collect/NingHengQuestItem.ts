/** A quest that pays chips of character 12. */
import { box, hidden, icon, image, label, panel, sprite } from '../../kit';
import { questButtons, questProgress } from './questParts';

/**
 * The star is a little larger than the icon and comes after it, so it lies over it when shown. The
 * quest's name and its progress both start at 104, to the right of the star's edge at 96.
 */
export default box({ width: 520, height: 112 }, [
  panel('row', { name: 'imageBg', width: 512, height: 102, x: 4, y: 4 }, [
    sprite(74, 74, { name: 'imageIcon', x: 16, y: 13 }),
    hidden(image(icon('star'), { name: 'spriteSpecial', x: 10, y: 8, width: 86, height: 86 })),
    label('', 'name', 270, { name: 'labelQuestName', x: 104, y: 12, height: 34, fontSize: 22, align: 'left' }),
    questProgress(104, 54),
    ...questButtons(438, 52),
  ]),
]);
