/**
 * What travels inside the SDK. Names with "/c/" are requests of the game, which come as JSON and are answered with
 * `response`; names with "/sdk/" never leave the SDK.
 */
import type { CVAdvItem } from '../ads/CVAdvItem';
import type { CheckerItem } from '../checker/CheckerItem';
import type { PlainRequest } from '../demo/plainAnswers';

type Fields = Readonly<Record<string, unknown>>;

/** Every answer brings it back unchanged. */
interface Marked {
  readonly userData?: string;
}
/** Parts of the stage, from its lower left corner. */
export interface AdPlace {
  readonly x: number;
  readonly y: number;
  readonly width?: number;
  readonly height?: number;
}

export interface AdvRequest extends Marked {
  readonly advId: string;
  /** Name in the statistics. */
  readonly tag?: string;
  /** Icons only. */
  readonly style?: AdPlace;
  readonly type?: string;
}
interface GridRequest {
  readonly userData?: unknown;
  readonly style?: AdPlace;
  readonly type?: string;
}

interface GameRequests {
  '/c/getBaseChannelInfo': Fields;
  '/c/setVersion': Fields;

  '/c/openAdv': AdvRequest;
  '/c/closeAdv': AdvRequest;
  '/c/clickNativeAdv': AdvRequest;
  '/c/closeNativeAdv': AdvRequest & { readonly closeType?: string };
  '/c/openGridAd': GridRequest;
  '/c/closeGridAd': GridRequest;

  '/c/openPay': Marked & { readonly payId: string };
  '/c/useCdkey': { readonly userId: string; readonly cdkStr: string; readonly channelId: string };
  '/c/recorderGameVideo': { readonly action: string; readonly type?: string };
  '/c/getRankData': { readonly rankType?: number; readonly videoTag?: string };

  '/c/openJump': { readonly type: string; readonly count?: number; readonly userData?: unknown };
  '/c/jumpOtherGame': { readonly gameIndex: string | number; readonly type: string; readonly userData?: unknown };
  /** `style` is in pixels of the page. */
  '/c/openRecommendation': {
    readonly typeId?: number;
    readonly style: { readonly left: number; readonly top: number };
  };
  '/c/closeRecommendation': Fields;

  '/c/setUserCloudStorage': Marked & { readonly data?: string };
  '/c/getUserCloudStorage': Marked;
  '/c/openAdvancedSetting': Fields;
  /** The name of an event and its values. */
  '/c/postMegadata': readonly string[];
  /** Testers: how the demo channel decides. */
  '/c/setVuzirururDebugMode': { readonly debugMode: number };
}

type AdKind = 'Video' | 'Inter' | 'Banner' | 'Embedded' | 'Url' | 'Paster';

interface InnerCommands {
  '/sdk/onGameStart': Fields;
  '/sdk/onGamePause': Fields;
  '/sdk/onGameResume': Fields;
  '/sdk/getStorge': { readonly key: string };
  '/sdk/setStorge': { readonly key: string; readonly data: string };
  '/sdk/collectionModuleCheckerConfig': Fields;
  '/sdk/closeNativeAdv': { readonly advItem: CVAdvItem; readonly closeType: string | undefined };
  '/sdk/clickNativeAdv': CVAdvItem;
}
/** For modules that show the ads of a real channel. */
type AdCommands = Record<`/sdk/${'prepareShow' | 'show' | 'close'}${AdKind}Adv`, CVAdvItem>;

export interface Commands extends GameRequests, Record<PlainRequest, Fields>, InnerCommands, AdCommands {}
export type Command = keyof Commands;

/** What questions are answered with. */
interface ReturnValues {
  '/sdk/getStorge': string;
  '/sdk/collectionModuleCheckerConfig': readonly CheckerItem[];
}
export type ReturnValue<Name extends Command> = Name extends keyof ReturnValues ? ReturnValues[Name] : never;
