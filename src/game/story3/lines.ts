import { about, kevin, mia, subject, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

const anan = subject('安安', 3);

/** A plush seal has waved, and somebody has hurried off behind it. */
export const intro = said(
  susan(2, '哈哈哈，这一轮的选手是毛绒的？水洗还是干洗？', 'union3_0_1'),
  kevin('union3_0_2', '别小看它！刚才它还跟我挥手了。', 'npc3_emo2'),
  mia('union3_0_1', '它只是来探路的，选手在它后面！……不对，在你后面！', 'npc3_emo2'),
  susan(3, '我后面？我后面从来没有人，都追不上。', 'union3_0_1'),
);

/** Now she sits before them, behind the seal. */
export const atFirstSight = said(susan(1, 'x，你们的人呢？我只看见一只海豹。'));

export const toTheGarden = said(kevin(1, 'x，去看看外婆留给安安的院子吧！门一推就……哦，要先敲。'));

export const toHairCare = said(mia(4, 'x，去洗头吧！安安夹刘海的那枚回形针说，它想回办公室。'));

export const toTheGround = said(
  kevin(1, '咚咚咚！米雅说，要先敲门，再说话。'),
  kevin(1, 'x，来给院子换个地面吧。要让安安忍不住出来踩一踩！'),
);

export const toSkinCare = said(mia(2, 'x，该帮安安卸妆了。她是跟着视频化的，视频放了两倍速。'));

/** The right answer comes to her when Susan has gone. */
export const afterSusan = said(
  anan(4, '想到了！“本王的龙宫，不招待没礼貌的虾！”……她走了吗？', 'npc1_emo6'),
  mia(6, '走了有一会儿了。x，快帮她记下来，下次用！', 'story3_emo4'),
);

export const toTheDoor = said(kevin(1, 'x，我刚抬手要敲门，门自己开了！安安说：“请进。”'));

export const toMakeUp = said(
  about(14, mia(2, '院子好美！！……（小声）院子好美。')),
  mia(2, 'x，该化妆了。这次我们不看视频，看你的！'),
);

export const toTheTerrace = said(kevin(1, 'x，屋顶上还有个大露台！没有楼梯，安安一直当它是天花板。'));

export const toTheOutfit = said(
  mia(2, '安安刚才自己跟邻居打了招呼！海豹头一回没走在前面。'),
  mia(4, 'x，快去更衣间！故事会要开场了，主角还没换衣服呢！'),
);
