/*
 * Opens the cat's panels with fixed texts and idle callbacks; the shop panel waits for its buy
 * button instead.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelCatLvup: { context: { fOnLevelUp: nothing } },
  PanelShopLvup: { isComplete: 'cc_buttonBuy' },
  PanelDialogCat: {
    context: { desc: '招财猫出现了！快速点击摇晃\n招财猫，摇得越快，获得金币越多！', title: '提示', confirm: nothing },
  },
  PanelDialogCatResult: {
    context: { desc: '恭喜！你一共从招财猫身上摇出了3000金币！', title: '恭喜', confirm: nothing },
  },
} satisfies Samples;
