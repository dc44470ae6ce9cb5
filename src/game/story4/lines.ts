import { about, kevin, mia, subject, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

const zhixia = subject('知夏', 4);

/** Zhixia has waved with her ringing telephone and run off. */
export const intro = said(
  susan(2, '你们的选手挥挥手就跑了？哈哈，她比你们聪明！', 'union4_0_2'),
  kevin('union4_0_2', '她只是去接个电话，三分钟就回来！……十分钟。', 'npc3_emo2'),
  mia('union4_0_1', '等她回来，先让她睡一觉。睡饱了才会赢！', 'npc3_emo2'),
  susan(3, '赢家从不睡觉。我已经三天没……（哈欠）……没输过了。', 'union4_0_1'),
);

/** Now she sits before them, straight from the airport. */
export const atFirstSight = said(susan(1, '刚下飞机就来比赛？正好，输了直接飞回去。'));

export const toTheRoom = said(
  mia(1, '头发长回来啦！知夏，你累不累？', 'story4_emo2'),
  zhixia(2, '收到！……等等，你问我累不累？这题我没有模板。', 'npc1_emo2'),
  kevin(4, '模板我有：躺下，闭眼，发送。', 'story4_emo2'),
);

/** The same, when she has fallen asleep. */
export const toTheRoomOnTiptoe = said(kevin(4, '发送成功，她睡着了！x，我们轻轻地去看她的阁楼。'));

export const toSkinCare = said(
  mia(2, '知夏醒了！第一句话是：“我错过了几个会？”'),
  mia(2, '三个！手机我放冰箱了，让它也冷静一下。x，去护肤吧！'),
);

export const beforeTheCream = said(
  zhixia(4, '原来开会的时候，大家不是在认真听我发言……', 'npc1_emo4'),
  mia(4, '他们是不敢说！x，一分钟搞定，不用开会。', 'story4_emo4'),
);

export const toTheBed = said(kevin(1, 'x，去挑床吧！米雅通宵画图，还说自己不困。她是对着衣架说的。'));

export const toMakeUp = said(
  about(27, mia(2, '我睡得好香！不知道谁给我盖了被子，四个角都掖好了。')),
  mia(2, 'x，你笑什么？……走啦，给知夏修眉去！'),
);

export const toTheCat = said(kevin(5, 'x，门口有个纸箱在喵喵叫！不是我放的！……好吧，是我放的。'));

export const toTheOutfit = said(
  about(44, mia(2, '知夏的手机响了，没人动。连猫都没抬头！')),
  mia(2, 'x，去更衣间吧。今天的着装要求：知夏自己喜欢。'),
);
