/** The greeting when the player enters a house. */
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { Timer } from '../../../core/Timer';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { mgrRoleHouse } from '../mgrRoleHouse';

/** The curtain that opens at the top of the screen. */
const GAUZE = { spine: 'cj_shalian', delay: 0.5 } as const;
const SPARKS = { effect: '249', seconds: 3, linger: 2 } as const;

/** Statistics events. */
const RETURNS_TO_WGL = 20047;
const ENTERS_WHP = 33001;

interface Greeting {
  readonly load?: (loader: ResLoader) => void;
  readonly play: (screen: Sprite) => void;
}

const GREETINGS: Readonly<Record<string, Greeting>> = {
  House_LTW: {
    load: (loader) => loader.addSpine(GAUZE.spine),
    play: (screen) => Timer.callLater(GAUZE.delay, () => drawGauze(screen), screen),
  },
  House_TGZ: {
    load: (loader) => loader.addParticleId(SPARKS.effect),
    play: () => mgrAlert.playParticleEffect(SPARKS.effect, _G.center, SPARKS.seconds, SPARKS.linger),
  },
  House_WGL: {
    play: () => {
      if (mgrRoleHouse.getRoleHouseAdvCount('House_WGL') >= 1) GameStatistics.statisCommonEvent(RETURNS_TO_WGL);
    },
  },
  House_WHP: { play: () => GameStatistics.statisCommonEvent(ENTERS_WHP) },
};

function drawGauze(screen: Sprite) {
  const gauze = screen.addChild(new SpineNode(GAUZE.spine));
  gauze.mouseEnabled = false;
  const top = screen.globalToLocal({ x: _G.centerX, y: 0 });
  gauze.pos(top.x, top.y);
  gauze.playFirstAnim(false);
  gauze.setCompleteListener(gauze, () => gauze.destroy());
}

export function loadGreeting(houseId: string, loader: ResLoader) {
  GREETINGS[houseId]?.load?.(loader);
}
export function greet(houseId: string, screen: Sprite) {
  GREETINGS[houseId]?.play(screen);
}
