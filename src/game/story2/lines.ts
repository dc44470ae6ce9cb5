import { about, kevin, mia, subject, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

const wanqing = subject('晚晴', 2);

/** Wanqing has just walked off, reading, and into the glass door. */
export const intro = said(
  susan(2, '恭喜呀，赢了一场！新手嘛，运气总是好的。', 'union2_1'),
  susan(2, '就是在总榜上找你们，我手指都划酸了。', 'union2_1'),
  kevin('union2_2', '辛苦你了！下次从最下面往上找，快得多。', 'npc3_emo2'),
  mia('union2_1', '趁现在好找，你多看两眼！x马上就带我们往上爬。', 'npc3_emo2'),
  susan(3, '先别爬了。刚才“咚”的一声，是你们的新客人撞了玻璃门。', 'union2_1'),
);

/** Now she sits before them. */
export const atFirstSight = said(susan(1, 'x，写美妆的人，自己没有妆？这标题够我笑一周。'));

export const toTheRoom = said(kevin(1, 'x，我们去晚晴家看看吧。记得穿雨靴，稿子淹到膝盖了！'));

export const toHairCare = said(
  mia(2, 'x，我看见地板了！原来晚晴家是有地板的！'),
  mia(2, '现在去化妆间吧。晚晴的帽子一直不肯摘，里面一定有新闻。'),
);

export const toTheWindows = said(kevin(1, 'x，该给晚晴家换窗户了。她只有一个要求：玻璃上贴个记号。'));

export const toSkinCare = said(
  mia(2, '那面墙，我们终于想起来问晚晴了。不要镜子，也不要书，她想挂一张自己的照片。'),
  mia(2, 'x，那还等什么？走，我们去让她好看！'),
);

export const beforeTheIce = said(
  wanqing(4, '头条线索！苏珊的那个朋友，是谁？', 'npc1_emo1'),
  mia(1, '这条新闻以后再追。x，先把额头这个包冰下去！', 'story2_emo4'),
);

export const toTheStudio = said(kevin(1, '晚晴第一个谢的是玻璃门，说它让她停了一下。x，奶茶归你，喝完去布置工作室！'));

export const toMakeUp = said(
  mia(2, '晚晴在新家里走了一圈，什么都没撞到！'),
  mia(2, 'x，该化妆了。她写过三百种妆，今天终于有地方画了。'),
);

export const toTheLivingRoom = said(
  kevin(5, '这位封面女郎，请问您看见我们家晚晴了吗？……晚晴？！'),
  kevin(5, 'x，楼上也得配得上她！快来，沙发我一个人扛不动。'),
);

export const toTheOutfit = said(
  about(16, mia(5, 'x，快看窗外！广告牌上的问号没了，下期封面是晚晴！')),
  mia(4, 'x，去更衣间吧！第三百零一篇，该配图了！'),
);
