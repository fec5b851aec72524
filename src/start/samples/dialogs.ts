import { GIFT_PICTURE, nothing, type Samples } from '../Sample';

export default {
  PanelDialog: { context: { desc: '确定要换掉现在的造型吗？', confirm: nothing, cancel: nothing, close: nothing } },
  PanelGameLoading1: { context: { panel: 'PanelNotice' } },
  PanelImgDialog: { context: { desc: '收下这份礼物，明天再来看看吧！', cancelText: '取 消', url: GIFT_PICTURE } },
  PanelReconnectDialog: { context: { resUrl: GIFT_PICTURE } },
} satisfies Samples;
