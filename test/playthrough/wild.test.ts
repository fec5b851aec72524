import { wildTaps } from './wildTaps';

wildTaps('PanelMain', { moves: 250 });
wildTaps('PanelPhone');
wildTaps('PanelRoom');
wildTaps('PanelPhoto');
