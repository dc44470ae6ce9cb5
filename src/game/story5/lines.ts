import { about, kevin, mia, subject, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

const jingming = subject('景明', 5);

/** Jingming has yawned, waved and sleepwalked off with an empty cup. */
export const intro = said(
  susan(1, '又赢了？哈哈，说吧，你们是不是给观众塞糖了？', 'union5_0_2'),
  mia('union5_0_2', '没有证据可不能乱说！我们是凭本事赢的，糖都自己吃了！', 'npc3_emo4'),
  kevin('union5_0_1', '笔记全公开了，画坏的也在。观众看完都点了赞。……除了第七页。', 'npc3_emo2'),
  susan(2, '哼，第七页我笑到现在。看你们还能得意几天！', 'union5_0_1'),
);

/** Now he sits before them. */
export const atFirstSight = said(susan(3, '什么味道？现在上节目，都不洗澡了吗？'));

export const toTheRoom = said(kevin(6, '我来看看你们。景明留了张便条：“床在厨房”。x，去他家看看吧，一定是写错了！'));

export const toHairCare = said(mia(4, 'x，先给景明打理头发！头发一清爽，爷爷当场年轻二十岁。'));

export const praiseForHisHair = said(kevin(1, '底子真好！原来你的头发不是乱，是在值夜班。', 'story5_emo2'));

export const toTheKitchen = said(kevin(9, 'x，订的家具到了，开工！就是景明这张单子有点怪，上面写着“船一张”。'));

export const toSkinCare = said(
  about(17, mia(4, '窗外真好看！早班渡轮开过去，景明跟它说：“慢走，按时吃药。”')),
  mia(4, 'x，护肤都准备好了！今天医生不看病，只管坐着。'),
);

export const afterSusan = said(
  jingming(2, '这位有点怪。她那个朋友，症状怎么跟她一模一样？', 'npc1_emo4'),
  mia(3, '先别管她。……x，我们下一步该做什么来着？', 'story5_emo2'),
);

export const toTheLivingRoom = said(
  kevin(5, 'x，我刚拦住一个大帅哥，请他在外面等。结果他就是景明！'),
  kevin(9, '走，去布置客厅！人都帅成这样了，不能再坐药箱。'),
);

export const toTheBrows = said(
  mia(4, '我太喜欢这个家了！一进门，肚子就自己叫了。'),
  mia(4, 'x，景明的眉毛还有点乱，像周一的急诊室。走，去修一修！'),
);

/** He wears the haircut, 1 to 3, that he has just been given. */
export const underTheNewHaircut = (haircut: number) =>
  said(
    mia(2, '景明，新发型喜欢吗？你半天没说话了。', `story5_emo3_${haircut}`),
    jingming(`story5_emo3_${haircut}`, '很喜欢。……能拍张照吗？不戴口罩的，给儿科的小朋友看。', 'npc1_emo2'),
  );

export const toTheBedroom = said(kevin(9, '拍！照片墙正好缺一张！x，快走，我等不及看这个家完工了！'));

export const toTheOutfit = said(mia(4, 'x，就差最后一步了，去更衣间吧！衣服我全配好了，没有一件是白大褂。'));
