/** The seven houses of the map. */
import type { AdPoints } from '../../../contracts/ads';
import type { SoundId, SpineId, StatisticsId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrRoleHouse } from '../mgrRoleHouse';

type Event = readonly [event: StatisticsId, value?: number];
export type UnlockAd = Extract<keyof AdPoints, `unlock_role_house_${'whp' | 'wgl' | 'ttb' | 'shc' | 'kcxw'}`>;

/** How a closed house asks for its ad when the player is already inside. */
export interface HouseOffer {
  readonly ad: UnlockAd;
  readonly title: string;
  /** Without a picture and a figure, the offer is a plain dialog. */
  readonly iconUrl?: string;
  readonly spineId?: SpineId;
  readonly sound?: SoundId;
  /** Statistics events. */
  readonly shown?: Event;
  readonly accepted?: Event;
  readonly refused?: Event;
}

export interface MapHouse {
  readonly houseId: string;
  readonly name: string;
  /** Statistics event: the house is tapped on the map. */
  readonly tapped: Event;
  /** Statistics event: the ad has opened the house. */
  readonly unlocked?: Event;
  readonly offer?: HouseOffer;
}

const picture = (name: string) => `res/ui/pnl_role_house/${name}.png`;

/** In the order of the buttons on the map. */
export const HOUSES: readonly MapHouse[] = [
  { houseId: 'House_TGZ', name: '凇珀宫', tapped: [2902, 1] },
  { houseId: 'House_LTW', name: '芦汀湾', tapped: [2902, 2] },
  {
    houseId: 'House_WHP',
    name: '雾琥珀宫',
    tapped: [2902, 6],
    offer: {
      ad: 'unlock_role_house_whp',
      title: '看视频解锁雾琥珀宫',
      iconUrl: picture('art_10'),
      spineId: 'q_chewangzi',
      accepted: [33002, 1],
      refused: [33002, 0],
    },
  },
  {
    houseId: 'House_WGL',
    name: '五更漏',
    tapped: [2902, 3],
    offer: { ad: 'unlock_role_house_wgl', title: '提示', shown: [20046] },
  },
  {
    houseId: 'House_TTB',
    name: '藤苔堡',
    tapped: [2902, 4],
    offer: {
      ad: 'unlock_role_house_ttb',
      title: '看视频解锁藤苔堡',
      iconUrl: picture('art_08'),
      spineId: 'q_ruiqiao',
      accepted: [20302, 2],
      refused: [20302, 1],
    },
  },
  {
    houseId: 'House_SHC',
    name: '珊瑚巢',
    tapped: [2902, 5],
    offer: {
      ad: 'unlock_role_house_shc',
      title: '看视频解锁珊瑚巢',
      iconUrl: picture('art_09'),
      spineId: 'q_laojiaowei',
      sound: 'shc_01',
      accepted: [21006, 1],
      refused: [21006, 0],
    },
  },
  {
    houseId: 'House_KC',
    name: '柯岑小屋',
    tapped: [53001, 1],
    unlocked: [53001, 0],
    offer: {
      ad: 'unlock_role_house_kcxw',
      title: '看视频解锁柯岑小屋',
      iconUrl: picture('art_10'),
      spineId: 'q_kecenhunsha',
    },
  },
];

/** Whether the house still needs its ad. If there is no such ad, it is open, and stays open if the player enters it. */
export function isClosed({ houseId, offer }: MapHouse): boolean {
  return !!offer && mgrRoleHouse.getRoleHouseAdvCount(houseId) < 1 && mgrAdv.getActive(offer.ad);
}

/** How many houses are open, and how many there are. */
const countHouses = (): [open: number, all: number] => [
  HOUSES.filter((house) => !isClosed(house)).length,
  HOUSES.length,
];

registry.countHouses = countHouses;
declare module '../../../core/registry' {
  interface Registry {
    countHouses: typeof countHouses;
  }
}
