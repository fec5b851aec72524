import { box, button, group, label, list, panel, screen, type ViewNode } from '../../kit';

const DRAWER = { width: screen.width, height: 560 };

/** The drawer from which the player chooses the performer. It waits below the screen until it is needed. */
export const castDrawer = (question: string): ViewNode =>
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'spriteRoleListBg', ...DRAWER, x: -DRAWER.width / 2, y: -DRAWER.height + 30 }, [
      label(question, 'name', 400, { x: 88, y: 22, fontSize: 28 }),
      list('scrollView', 390, { x: 26, y: 66, cell: { width: 132, height: 146 }, columns: 4 }),
      box({ name: 'boxSureButtons', width: 500, height: 70, x: 38, y: 456 }, [
        button('放弃', { name: 'buttonCancel', tone: 'lilac', width: 220, x: 122, y: 35 }),
        button('选好了', { name: 'buttonSure', width: 220, x: 378, y: 35 }),
      ]),
    ]),
  ]);
