/** The features of the game: the taps that lead into each from the hub, and what a child does there first. */
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';

/**
 * A button of the hub, which may need online parameters; an activity; a promotion that opens by itself; or a game that
 * the doll wants to play. So a player finds each game for ever, also without a quest or a prize that leads there.
 */
type Door =
  | string
  | { readonly button: string; readonly parameters: Readonly<Record<string, string>> }
  | { readonly activity: number }
  | { readonly promotion: number }
  | { readonly wish: string };

export interface Stop {
  readonly feature: string;
  readonly door: Door;
  /**
   * Nodes to tap, one after the other, and finally the panel to which they lead. Of a list, whatever appears first
   * counts.
   */
  readonly way: readonly (string | readonly string[])[];
}

const stop = (feature: string, door: Door, ...way: Stop['way']): Stop => ({ feature, door, way });

export const TOUR: readonly Stop[] = [
  stop('clients', 'buttonEntrust', 'PanelPhone/cc_buttonYes', 'PanelTalk/cc_buttonStart', 'PanelRoom'),
  stop('daily quests', 'buttonDaily', 'PanelQuest/cc_buttonGift', 'PanelDialog'),
  // Sometimes a suit is offered there.
  stop('makeup room', 'buttonFree', ['PanelPartLotteryProgress/cc_buttonClose', 'PanelRoom'], 'PanelRoom'),
  stop('blind boxes', 'buttonBox', 'PanelMangHe/cc_buttonRightSee', 'PanelSuitDetail'),
  stop('makeup shop', { wish: ACCOMPANY_GAMES.SKINCARE }, 'PanelInside/cc_buttonStart', 'PanelSkincare'),
  stop(
    "tailor's shop",
    'buttonMakeClothes',
    'vCinemaDialog/cc_buttonSkip',
    // The film asks what the player would do.
    'vCinemaDialog/cc_nodeMenuItems/cc_buttonBg',
    'vCinemaDialog/cc_buttonSkip',
    'PanelMakingClothes/cc_buttonHelp',
    'PanelDIYOperationMain',
  ),
  stop(
    'skating',
    'buttonFashionSkating',
    'PanelSkatingPreview/cc_buttonStage2ndPhase',
    'PanelSkatingSuit/cc_buttonSure',
    'PanelFashionSkating2ndPhase',
  ),
  stop('glass slippers', 'buttonShoe', 'PanelShoe/cc_buttonFind', 'PanelShoeSelectRole'),
  stop('dance with me', 'buttonDanceWithMe', 'PanelDanceWithMe/cc_buttonCallPartner', 'PanelDanceWithMe'),
  stop(
    'fashion show',
    'buttonHotPlay',
    'PanelHotPlay/cc_buttonFashionShow',
    'PanelFashionShowMain/cc_buttonBegin',
    'PanelFashionShow',
  ),
  stop(
    'summer run',
    'buttonHotPlay',
    'PanelHotPlay/cc_buttonSummerParkour',
    'PanelSummerParkour/cc_buttonStart',
    'PanelSummerParkour',
  ),
  stop('contracts', 'buttonSwitchRole', 'PanelContract'),
  stop('houses', 'buttonRoleHouse', 'PanelRoleHouseMap/cc_buttonHouse1', 'PanelRoleHouse'),
  stop('school', 'buttonClassRoom', 'PanelClassRoom/cc_buttonStart', 'PanelClassRoomCourseSelect'),
  stop('test of fate', 'buttonRoleTest', 'PanelRoleTestPreview/cc_nodeRoleTest', 'PanelRoleTest'),
  stop('star signs', 'buttonRoleTest', 'PanelRoleTestPreview/cc_nodeConstellationTest', 'PanelConstellationTestBook'),
  stop('dreams', 'buttonRoleTest', 'PanelRoleTestPreview/cc_nodeDreamTest', 'PanelDreamTest1'),
  stop('card game', 'buttonCardFighting', 'PanelCardMain/cc_buttonCardStage', 'PanelCardStage'),
  stop('characters', 'buttonSuit', 'PanelCollectMain/cc_buttonRole', 'PanelCollectRoleEmaki'),
  stop('pets', 'buttonSuit', 'PanelCollectMain/cc_buttonPet', 'PanelCollectPetEmaki'),
  stop('staves', 'buttonSuit', 'PanelCollectMain/cc_buttonStaff', 'PanelCollectStaffDetail'),
  stop('suits', 'buttonSuit', 'PanelCollectMain/cc_buttonSuit', 'PanelSuitType'),
  stop('toy theatre', { activity: 78 }, 'PanelStory/cc_buttonItem1', 'PanelStory'),
  stop('life story', { activity: 77 }, 'PanelZhenZhenLife/cc_buttonStart', 'PanelZhenZhenLife'),
  stop('guessing', { activity: 76 }, 'PanelDollClothesChoose/cc_buttonStart', 'PanelDollClothesChoose'),
  stop("the doll's room", { activity: 75 }, 'PanelDressUpRoomMain/cc_buttonStart', 'PanelDressUpRoomMain'),
  stop('anniversary', { activity: 74 }, 'PanelTwoYearAnniversary/cc_buttonReviewGo', 'PanelAnniversarReview1'),
  // Not every client talks before the player dresses her.
  stop('greeting card', { activity: 73 }, ['PanelTalk/cc_buttonStart', 'PanelRoom'], 'PanelRoom'),
  stop('nails', { activity: 71 }, 'PanelManicureShop/cc_buttonStart', 'PanelManicureShop'),
  stop('nails of a friend', { activity: 56 }, 'PanelManicurePreview'),
  stop('hidden surprises', { activity: 57 }, 'PanelColorEggPreview'),
  stop('magic dolls', { activity: 70 }, 'PanelMakeBabyMain/cc_buttonStart', 'PanelMakeBabyMain'),
  stop('couples', { activity: 69 }, 'PanelCpTestPreview/cc_buttonRandom', 'PanelCpTestPreview'),
  stop('puzzle stages', { activity: 65 }, 'PanelRoleHouseStageSelect'),
  stop('ranks', { activity: 60 }, 'PanelPvp/cc_buttonRank', 'PanelRank/cc_toggle1', 'PanelRank'),
  stop('dances', { activity: 61 }, 'PanelDancePreview/cc_buttonToDanceDraw', 'PanelDanceDraw'),
  stop('duel ladder', { activity: 60 }, 'PanelPvp/cc_buttonJoin', 'PanelPvp'),
  stop('magic mirror', { activity: 59 }, 'PanelSzz/cc_buttonYes1', 'PanelSzz'),
  stop('street', { wish: ACCOMPANY_GAMES.LINGGAN }, 'PanelOutside/cc_buttonStart', 'PanelDialog'),
  stop('cakes', { activity: 63 }, 'PanelDouFuLevel/cc_buttonClick', 'PanelDouFuLevel'),
  stop('clues', { activity: 62 }, 'PanelClassQueenMain/cc_buttonSkip', 'PanelClassQueenMain'),
  stop(
    'quiz of pictures',
    { activity: 64 },
    'PanelAnsweringGamePreview/cc_buttonStart',
    'PanelAnsweringGameStageSelect',
  ),
  stop(
    'canteen',
    'buttonClassRoom',
    'PanelClassRoom/cc_buttonStart',
    'PanelClassRoomCourseSelect/cc_buttonCanteen',
    'PanelCanteen/cc_buttonStart',
    'PanelCanteen',
  ),
  stop(
    'singing',
    'buttonClassRoom',
    'PanelClassRoom/cc_buttonStart',
    'PanelClassRoomCourseSelect/cc_buttonMusic',
    'PanelCourseMusicSongSelect',
  ),
  stop('sign-in', 'buttonSettingBox', 'PanelMain/cc_buttonSign', 'PanelSign/cc_buttonGet', 'PanelSign'),
  stop('the cat', { activity: 58 }, 'PanelShopLvup/cc_buttonBuy', 'PanelShopLvup'),
  stop('promotions', { promotion: 77 }, 'PanelActiveMuXianZi/cc_buttonToGo', 'PanelFashionShow4Main'),
  stop(
    'parts on trial',
    { activity: 55 },
    'PanelSelectPartGamePreview/cc_buttonSelect',
    'PanelSelectPartGamePreview/cc_buttonStart',
    'PanelSelectPartGameStage',
  ),
  stop(
    'prize wheel',
    { promotion: 15 },
    'PanelDrawPropaganda/cc_buttonOk',
    'PanelTurnTable/cc_buttonDraw',
    // A prize that comes by post needs an address.
    ['PanelItemGet', 'PanelAddressTipDialog'],
  ),
  stop(
    'presents of the channel',
    { button: 'buttonLaunchReward', parameters: { isSupportLaunchReward: 'true' } },
    'PanelLaunchReward',
  ),
  stop(
    'compensation',
    { button: 'buttonCompenstateKS', parameters: { b_open_compensate: '1' } },
    'PanelCompensateKS/cc_buttonReward2',
    'PanelDialog',
  ),
];
