/** The views of all cards that promote a feature: a poster, and the button that leads there. */
import { button, plate, type ViewNode } from '../../kit';
import { posters } from '../../promotions/posters';
import { POSTER_TOP, posterPage } from './posterPage';

/** The button texts of cards that do not use the usual one. */
const words: { readonly [Name in keyof typeof posters]?: string } = {
  PanelActiveAnniversar: '回 顾',
  PanelActiveMakeBaby: '立即查看',
  PanelActivePetDNDH: '立即唤醒',
  PanelActiveRoleHouseStageSpecial: '前往救援',
};

function card(name: string): ViewNode {
  const isAnniversary = name === 'PanelActiveAnniversar';
  return posterPage(name, [
    isAnniversary &&
      plate('pill', '限时：2021.9.29--2021.10.17', 360, 44, { x: -180, y: POSTER_TOP + 462, style: 'caption' }),
    button(words[name as keyof typeof posters] ?? '立即前往', {
      name: isAnniversary ? 'buttonGo' : 'buttonToGo',
      size: 'large',
      y: 348,
    }),
  ]);
}

/** This one has its own view. */
const { PanelActiveNingHeng: _, ...usual } = posters;
export default Object.fromEntries(Object.keys(usual).map((name) => [name, card(name)]));
