import type { Node, Point } from '../engine';
import type { TopInfoType } from './UI/TopInfoType';

/** All events of the game's global bus with their arguments. What is not here cannot be sent or heard. */
declare module '../engine/EventBus' {
  interface GlobalEvents {
    // A task, from the list to its end
    onTaskPageBeginTask: [task: number];
    /** The game was closed before a paid task was played: it begins again. */
    onPlayTask: [task: number];
    /** It has been paid. */
    onBeginTask: [task: number];
    /** Its dialogue is over, or it has none. */
    onTaskTalkEnd: [task: number];
    /** The player has done the step that the task asks for. */
    OnTaskBtnCLick: [];
    /** The task button was pressed, which closes an open price box. */
    onTaskBtnCLick: [];

    // The persons of the house
    onPlayNpcAnim: [person: string, clips: number[]];
    /** The person has moved. */
    onrefreshPersonZindex: [person: Node];

    // Choices
    ChangePersonDress: [task: number, option: number];
    ChangeHouse: [task: number, option: number, isShown: boolean];
    /** An option was confirmed outside a task. */
    onSavePerson: [];

    // The chapter's views: 1 room, 2 make-up, 3 dressing
    onChangeNode: [view: number];
    onScaleNode: [];
    /** Whom a dialogue shows on the right from now on: a picture, or nothing. */
    onTalkOnRight: [picture: string];
    onPlayPart: [effect: number, place: Node];
    onMoveHouse: [task: number];
    onCanHouseDrag: [canDrag: boolean];
    ShowPerson: [isShown: boolean];

    // Buttons and signs
    onShowTaskBtn: [isShown: boolean];
    onSetTaskBtn: [isShown: boolean, isEnabled: boolean];
    /** Without an argument it depends on whether a task can be paid. */
    onShowTaskTip: [isShown?: boolean];
    onShowTopUI: [isShown: boolean];
    /** A step of the chapter's guide. */
    onShowTip: [step: number];
    onRefreshIcon: [];
    onHideIcon: [isShown: boolean];
    onFinishIcon: [task: number];
    onShowLetterBtn: [];
    onShowFriendBtn: [];
    onRefreshLetterTip: [];
    /** A letter friend has a new look. */
    onFriendDressed: [friend: number];
    onRefreshHandTip: [];
    onRefreshRotBtn: [];
    onHideDeskBtn: [isShown: boolean];
    onRefreshVideoBtn: [isShown: boolean];

    // Balances
    /** Gold, diamonds or hearts came or went. */
    onBalanceChange: [type: TopInfoType];
    onEnergyChange: [];
    refresh_topInfo: [type: TopInfoType];
    show_heartBox: [];
    onGotGridTool: [tool: number, from: Point];

    // The merge game
    delete_combieItem: [cell: number];
    delete_storageItem: [slot: number];
    refresh_levelAward: [];
    refresh_dailyMission: [];
    /** A new day has begun. */
    new_dailyMissions: [];
    combie_upgrade: [];
    show_exBox: [box?: Node];
    set_storeTip: [isShown: boolean];
    dailyMission_guide1: [];
    dailyMission_guide2: [target: Node];

    // Pages and scenes
    touch_screen: [];
    /** Another scene begins to load. This one is still seen for a moment. */
    onLeaveScene: [];
    openShowEnd: [];
    onChallengeClose: [];
    onShareClose: [];

    // The host's answers
    onLoadScene: [];
    onShareLinkSetUp: [];
    /** As the host has sent it. */
    onGot_serverTime: [time: unknown];
    onSync_time: [];
    onShowNativeBanner: [];
    onCloseNativeBanner: [];
  }
}
