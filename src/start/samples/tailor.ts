/*
 * Samples the tailor's panels around one dress and one customer. The panels that show a finished
 * garment first put it on the workbench, and their contexts name the same part.
 */
import { mgrDIY } from '../../features/craft/garments/mgrDIY';
import { mgrMakeClothMain } from '../../features/craft/tailor/mgrMakeClothMain';
import { CURRENCY } from '../../tables/items';
import { nothing, type Samples } from '../Sample';

/** The player's princess dress; one is on the workbench. */
const GARMENT = 4;
const DRESS = '12302';
/**
 * This role id is a number, while PanelDIYChangeCustomer takes a string.
 */
const KE_CEN = 14;

/**
 * No parts are added to the dress: the list is empty. The cached part must stay the DRESS that the
 * contexts below name.
 */
const putOnWorkbench = () => mgrDIY.cacheDiy(DRESS, [], undefined, GARMENT);

export default {
  PanelMakingClothes: {
    context: { bBack: true },
    // The clothes must have grown to exactly full scale; as long as the node is missing, the
    // comparison is false.
    isComplete: (playtest) => playtest.find('PanelMakingClothes/cc_imageClothesNode')?.scaleX === 1,
  },
  PanelDIYChangeCustomer: { context: { itemId: '12043', roleId: 'r34', confirm: nothing, cancel: nothing } },
  PanelDIYResultShow: {
    prepare: putOnWorkbench,
    context: {
      roleId: KE_CEN,
      partId: DRESS,
      settled: { isRight: true, pay: { itemId: CURRENCY.coin, count: 150 } },
      promised: { extraReward: 'birdChip', rewardPartId: null },
      fOnClick: nothing,
    },
    // The reward panel is awaited and then closed, so that the result beneath it can be seen.
    isComplete: (playtest) => playtest.isOpen('PanelItemGet'),
    uncover: (playtest) => playtest.close('PanelItemGet'),
  },
  PanelDIYRewardGet: {
    prepare: putOnWorkbench,
    context: { roleId: KE_CEN, partId: DRESS, itemId: '12043', fOnClick: nothing },
  },
  PanelDIYPartGet: {
    context: { roleId: KE_CEN, partId: DRESS },
    isComplete: 'cc_buttonReceive',
  },
  PanelDIYJiaoWeiPartAdv: { context: { itemId: '12045' } },
  PanelDIYWardrobe: { isComplete: 'cc_btnBack' },
  PanelMakeClothMainBook: { prepare: () => mgrMakeClothMain.getRoleId() },
  PanelMakeClothEnd: { prepare: putOnWorkbench, context: { partId: DRESS } },
} satisfies Samples;
