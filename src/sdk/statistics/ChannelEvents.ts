import { STATIS_USER_EVENT } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVConfig } from '../settings/CVConfig';
import { settings } from '../settings/settings';

type EventName = keyof typeof settings.t_sdk_common_event_ids;
type Detail = string | number;

/** The second generation's numbers for the results of a share. The first generation uses their names. */
const SHARE_OUTCOMES = { fail: 0, success: 1, appShare: 2 } as const;

/** Online parameters may contain a table without some of the events. */
function idOf(event: EventName) {
  return CVConfig.getConfig().t_sdk_common_event_ids[event] ?? settings.t_sdk_common_event_ids[event];
}

function isFirstGeneration() {
  const { s_sdk_megadata_url, s_sdk_megadata_first_generation_host: host } = CVConfig.getConfig();
  return host !== '' && s_sdk_megadata_url.includes(host);
}

/** Reports what happens in the channel's services, in the form for the generation of the statistics server. */
export class ChannelEvents {
  constructor(private readonly sdk: CVSdkManager) {}

  /** @public For the modules of channels. */
  reportShare(outcome: keyof typeof SHARE_OUTCOMES, detail: Detail = 0) {
    this.report('open_share', [SHARE_OUTCOMES[outcome], detail], ['openShare', outcome, detail]);
  }

  /** A friend has opened the game from a share. @public For the modules of channels. */
  reportShareClick(detail: Detail = '') {
    this.report('click_share', [detail, ''], ['clickShare', detail]);
  }

  /** @public For the modules of channels. */
  reportAddSubcrible(detail: Detail = '') {
    this.report('add_subscrible', [detail, ''], ['addSubscrible', detail]);
  }

  /** The player has opened the game from a subscribed message. @public For the modules of channels. */
  reportSubcribleClick(detail: Detail = '') {
    this.report('click_subscrible', [detail, ''], ['clickSubscrible', detail]);
  }

  reportOpenCdk(code: number) {
    this.report('open_cdk', [code, ''], ['openCdk', code]);
  }

  /** `kind` is the type of the list with the other game. @public For the modules of channels. */
  reportClickMoreGameIcon(kind: string, gameIndex: Detail = '') {
    const place = kind === 'single' || kind === 'reward' ? kind : 'list';
    this.reportClick(`click_more_game_icon_${place}`, gameIndex);
  }

  /** @public For the modules of channels. */
  reportClickMoreGameButtonToChannelSystem() {
    this.reportClick('click_more_game_channel_system_button', '');
  }

  private report(event: EventName, values: readonly Detail[], firstGenerationParts: readonly Detail[]) {
    if (isFirstGeneration()) {
      this.sdk.bus.dispatch('/c/megadataServer', [STATIS_USER_EVENT.COMMON_EVENT, firstGenerationParts.join('_')]);
    } else {
      this.post(event, values);
    }
  }

  private reportClick(event: EventName, detail: Detail) {
    if (isFirstGeneration()) this.sdk.statisManager.reportPointEvent(idOf(event), detail);
    else this.post(event, [detail, '']);
  }

  private post(event: EventName, values: readonly Detail[]) {
    this.sdk.bus.dispatch('/c/postMegadata', ['commonEvent', idOf(event), ...values.map(String)]);
  }
}
