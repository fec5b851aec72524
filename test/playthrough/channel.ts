/** What the channel answers about ads, and how a test changes that. */
import type { Reply } from '../../src/sdk/bridge/mgrNative';
import type { TestChannel } from '../../src/sdk/bridge/TestChannel';
import type { Game } from './Game';

type Hear = (reply: Reply) => void;

/**
 * From now on `take` gets the channel's answers, and the game gets those that it passes on. Returns a function that
 * undoes this.
 */
export function takeAnswers({ registry: { SDKBridge } }: Game, take: (reply: Reply, pass: Hear) => void): () => void {
  const hear: Hear = Reflect.get(SDKBridge, 'recieveFromSdk').bind(SDKBridge);
  Reflect.set(SDKBridge, 'recieveFromSdk', (reply: Reply) => take(reply, hear));
  return () => Reflect.set(SDKBridge, 'recieveFromSdk', hear);
}

/** The requests for ads at a point of the game, or those that close them, the oldest first. */
export const requestsAt = (channel: TestChannel, point: string, command: '/c/openAdv' | '/c/closeAdv' = '/c/openAdv') =>
  channel.asked(command).filter(({ userData }) => `${userData}`.includes(point));

export const NATIVE_AD = { title: '甜品店', desc: '', url: 'res/games/cake.png', targetTitle: '去看看' };
/** Answers the last request for a native ad at a point of the game. Without its content there is none to show. */
export function answerNativeAd(channel: TestChannel, point: string, nativeData?: typeof NATIVE_AD) {
  channel.say('/c/openNativeAdvResult', { ...requestsAt(channel, point).at(-1), code: 1, nativeData });
}

/** The small ads beside a screen do not count as watched ads. */
export const EMBEDDED = /^(grid_ad|native)/;

/** The channel's number for videos. */
const VIDEO = '4';
const isEndOfVideo = ({ cmd, data }: Reply) => cmd === '/c/openAdvResult' && data?.advId === VIDEO;
/** The same report, but now the video was watched, or has failed. */
const changeEnd = (report: Reply, isWatched: boolean): Reply => ({
  ...report,
  data: { ...report.data, code: isWatched ? 1 : 0 },
});

/** From now on the channel does not report how videos ended. `end` reports the oldest one that is still waiting. */
export function holdAds(game: Game) {
  const held: ((isWatched: boolean) => void)[] = [];
  const letGo = takeAnswers(game, (reply, pass) => {
    if (isEndOfVideo(reply)) held.push((isWatched) => pass(changeEnd(reply, isWatched)));
    else pass(reply);
  });
  return {
    letGo,
    get count() {
      return held.length;
    },
    end(isWatched = true) {
      held.shift()!(isWatched);
    },
    /** Reports that the oldest one has failed, and holds back that it will be watched after all. */
    failEarly() {
      held[0]!(false);
    },
  };
}

/** From now on every video is on offer. Other ads would open by themselves, over the buttons. */
export function offerVideos({ registry: { mgrAdv } }: Game) {
  mgrAdv.checkActive = mgrAdv.getActive = (point) => mgrAdv.getAdvDb(point)?.advType === 'video';
}

/** From now on no video is watched to its end. `closed` runs when one is closed. */
export function closeVideos(game: Game, closed = () => {}) {
  takeAnswers(game, (reply, pass) => {
    if (!isEndOfVideo(reply)) return pass(reply);
    pass(changeEnd(reply, false));
    closed();
  });
}

/** The channel has no videos left today. */
export function endVideos(game: Game) {
  const { SDKBridge } = game.registry;
  const counts = { cmd: '/c/advValidCountResult', data: { video: 0, interstitial: 1, banner: 1, native: 1 } };
  closeVideos(game);
  Reflect.get(SDKBridge, 'recieveFromSdk').call(SDKBridge, counts);
}
