/*
 * Opens dialogs with fixed texts and pictures, and loading panels for `PanelNotice`.
 */
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PanelSPELoading } from '../../ui/loading/PanelSPELoading';
import { GIFT_PICTURE, nothing, type Samples } from '../Sample';

/**
 * This panel follows a real loader, so one is made for it when the sample opens.
 */
function loadNotice() {
  const loader = new ResLoader('sample');
  // Added before the panel gets the loader, so that there is a file to load.
  loader.addPrefab2D('res/ui/PanelNotice.json');
  mgrPanel.openPanel(PanelSPELoading, { loader, panel: 'PanelNotice' });
}

export default {
  PanelDialog: {
    context: { desc: '确定要换掉现在的造型吗？', confirm: nothing, cancel: nothing, close: nothing, isLoss: true },
  },
  PanelGameLoading1: { context: { panel: 'PanelNotice' } },
  PanelImgDialog: { context: { desc: '收下这份礼物，明天再来看看吧！', cancelText: '取 消', url: GIFT_PICTURE } },
  PanelReconnectDialog: { context: { resUrl: GIFT_PICTURE } },
  PanelResLoaderLoading: { isBase: true },
  PanelSPELoading: { open: loadNotice },
} satisfies Samples;
