/** The picture scroll: five landscapes with the characters, who are silhouettes until they are unlocked. */
import { CHARACTERS } from '../../../src/data/constants/CHARACTERS';
import {
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  called,
  group,
  hidden,
  icon,
  image,
  label,
  panel,
  pressable,
  ribbon,
  root,
  sprite,
  type ViewNode,
} from '../../kit';
import { type Page, pages } from './scrollPages';
import { PAGE, scrollPaper } from './scrollPaper';

const picture = (name: string) => `res/ui/pnl_collect_role/${name}`;

/** The proportions of a figure's picture. */
const ASPECT = 348 / 498;
/**
 * The height of the strip for a name below the figure. The box of a figure and the height of a row
 * both reserve it.
 */
const NAME = 28;

/**
 * `bottom` is where the feet are, not the end of the box, which reaches NAME further down. With
 * bottom 300 and height 200 the box goes from 100 to 328, and y is its middle, 214. The gray and
 * the coloured sprite cover each other exactly.
 */
function role(index: number, x: number, bottom: number, height: number): ViewNode {
  const width = height * ASPECT;
  return pressable(
    box({ name: `buttonRole${index}`, width, height: height + NAME, x, y: bottom - height / 2 + NAME / 2 }, [
      sprite(width, height, { name: `spriteRoleGray${index}` }),
      sprite(width, height, { name: `spriteRole${index}` }),
      label(CHARACTERS[index]!.name, 'caption', width + 10, { x: -5, y: height - 4, height: NAME }),
    ]),
    1.06,
  );
}

function page({ rows }: Page, index: number): ViewNode {
  const rowHeight = (PAGE.height - 16) / rows.length;
  // The name and a gap of 6 must fit in the row too. The limit of 300 keeps figures from becoming
  // huge on a page with few rows.
  const height = Math.min(rowHeight - NAME - 6, 300);
  // The rows begin 8 below the top, and the feet are NAME above the end of their row. With a
  // rowHeight of 250, they are at 230 in row 0 and at 480 in row 1.
  const footOf = (row: number) => 8 + (row + 1) * rowHeight - NAME;
  const tiers = rows.map((_, row) => image(picture('tier.png'), { centerX: 0, y: footOf(row) - 24 }));
  const stands = rows.flatMap((members, row) =>
    members.map((member, place) => {
      // Each member stands in the middle of an equal share of the width: three stand at 1/6, 1/2
      // and 5/6.
      const x = ((place + 0.5) / members.length) * PAGE.width;
      return role(member, x, footOf(row), height);
    }),
  );
  // Every page starts hidden. Its number counts from 1 and also chooses its picture, so the order
  // of `pages` must match the pictures and the tabs.
  return hidden(
    box({ name: `boxType${index + 1}`, ...PAGE }, [image(picture(`page_${index + 1}.jpg`)), ...tiers, ...stands]),
  );
}

const TAB = 80;
const tab = ({ sign }: Page, index: number): ViewNode => {
  // The middle of the tab, with a gap of 8 between tabs: 44, 132, 220 and so on.
  const x = (index + 0.5) * (TAB + 8);
  return pressable(
    panel('card', { name: `buttonType${index + 1}`, width: TAB, height: TAB, x, y: TAB / 2 }, [
      called('spriteActive', hidden(panel('card_on', { width: TAB, height: TAB }))),
      image(icon(sign), { width: 58, height: 58, x: 11, y: 9 }),
    ]),
    1.1,
  );
};

export default root([
  backdrop('res/ui/scene/page.jpg', { name: 'bg' }),
  scrollPaper(pages.map(page), 'anchorCenter'),
  ribbon('角色绘卷', { top: 16 }),
  backButton({ y: 58, slider: 'topLeftNode' }),
  atEdge('bottomNode', { left: 0, bottom: 0 }, [
    box({ x: 12, y: -TAB - 10, width: pages.length * (TAB + 8), height: TAB }, pages.map(tab)),
  ]),
  group({ right: 0, bottom: 0 }, [
    button('详情', { name: 'buttonToRoleDetail', size: 'small', x: -66, y: -50, width: 104 }),
  ]),
]);
