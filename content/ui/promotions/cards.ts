/** The views of all cards that promote a feature: a poster, and the button that leads there. */
import { button, group, image, label, mask, panel, root, roundButton, type ViewNode } from '../../kit';
import { POSTER, pathOf } from '../../promotions/poster';
import { posters } from '../../promotions/posters';

const TOP = -390;
const BUTTON = 348;

/** The button texts of cards that do not use the usual one. */
const words: { readonly [Name in keyof typeof posters]?: string } = {
  PanelActiveAnniversar: '回 顾',
  PanelActiveMakeBaby: '立即查看',
  PanelActivePetDNDH: '立即唤醒',
  PanelActiveRoleHouseStageSpecial: '前往救援',
};

function card(name: string): ViewNode {
  const isAnniversary = name === 'PanelActiveAnniversar';
  return root([
    mask(),
    group({ name: 'bg', centerX: 0, centerY: 0 }, [
      image(pathOf(name), { name: 'spriteContent', x: -POSTER.width / 2, y: TOP }),
      ...(isAnniversary
        ? [
            panel('pill', { width: 360, height: 44, x: -180, y: TOP + 462 }, [
              label('限时：2021.9.29--2021.10.17', 'caption', 350, { x: 5, y: 7, height: 30 }),
            ]),
          ]
        : []),
      button(words[name as keyof typeof posters] ?? '立即前往', {
        name: isAnniversary ? 'buttonGo' : 'buttonToGo',
        size: 'large',
        y: BUTTON,
      }),
      roundButton('close', { name: 'buttonClose', x: POSTER.width / 2 - 14, y: TOP + 52 }),
    ]),
  ]);
}

/** This one has its own view. */
const { PanelActiveNingHeng: _, ...usual } = posters;
export default Object.fromEntries(Object.keys(usual).map((name) => [name, card(name)]));
