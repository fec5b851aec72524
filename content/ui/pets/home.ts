/** The page of one pet: its home, into which code puts it, and the buttons below. */
import { backButton, backdrop, button, group, middleRow, plate, ribbon, root, type ViewNode } from '../../kit';

/** The middle of the buttons, from the bottom edge of the screen. */
export const BUTTONS = 96;
const TIPS = { width: 480, height: 62 };

interface Home {
  readonly title: string;
  readonly picture: string;
  readonly tips: string;
  readonly tipsName: string;
  /** Further nodes, in front of the pet. */
  readonly more?: readonly ViewNode[];
  readonly corner?: ViewNode;
}

export const petHome = ({ title, picture, tips, tipsName, more = [], corner }: Home): ViewNode =>
  root([
    backdrop(`res/ui/pnl_pet/${picture}.jpg`),
    ribbon(title, { width: 320, top: 22 }),
    group({ centerX: 0, top: 112 }, [
      plate('pill', tips, TIPS.width, TIPS.height, { name: tipsName, x: -TIPS.width / 2, fontSize: 22 }),
    ]),
    ...more,
    group({ centerX: 0, bottom: BUTTONS }, [
      middleRow({ name: 'layoutAd', gap: 24, y: -42 }, [
        button('150', { name: 'buttonBuyUnlock', size: 'large', cost: 'diamond', width: 200 }),
        button('免费召唤', { name: 'buttonAdvUnlock', size: 'large', sign: 'video', width: 260 }),
      ]),
      group({ name: 'nodeBtns' }, [
        button('召唤宠物', { name: 'buttonShow', size: 'large', width: 280 }),
        button('收起宠物', { name: 'buttonHide', tone: 'lilac', size: 'large', width: 280 }),
      ]),
    ]),
    backButton({ y: 58 }),
    corner && group({ right: 0, top: 0 }, [corner]),
  ]);
