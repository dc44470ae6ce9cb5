import { kevin, mia, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

/** Nanzhi has drifted past and watered the studio's plastic plant. */
export const intro = said(
  susan(3, '哈哈，行吧，我承认，以前是我小看你们了。……好，承认完了。', 'union7_0_2'),
  mia('union7_1', '谢谢！这算夸奖吧？凯文，快记下来，写上日期！', 'npc3_emo5'),
  kevin('union7_0_1', '记好了。苏珊，那你这是要认输？', 'npc3_emo5'),
  susan(4, '做梦！决赛从零算起。我的字典里没有“输”，那一页我撕了。', 'union7_0_1'),
);

/** Now she stands before them. */
export const atFirstSight = said(susan(5, '大白天的，怎么突然降温了？……啊！你什么时候站在这儿的？'));

export const toTheShop = said(kevin(1, 'x，一起去看看南枝的花店吧！门上写着：“暂停营业，叹气请进后院。”'));

export const toHairCare = said(
  mia(5, 'x，你们也太快了！我的梳子还没拿稳呢！'),
  mia(3, '该护理头发了。南枝说，头发跟花一样，会谢的。你有什么好办法？'),
);

export const toTheStairs = said(
  kevin(2, '南枝，你这头发真好看！我的发型刚才往后退了一步。', 'story7_emo2'),
  kevin(4, 'x，花店的方案画好了，开工吧！南枝看完图纸，跟我说：“有心了。”', 'story7_emo2'),
);

export const toTheTeeth = said(
  mia(2, '这墙的颜色太配花店了，我都想靠着它开一会儿！'),
  mia(6, 'x，南枝的牙有点麻烦，快来帮忙！凯文讲了个笑话，她又捂着嘴咽回去了。'),
);

export const toTheFurniture = said(
  kevin(5, '南枝？！你戴上这顶花瓣帽，我差点给你浇水！'),
  kevin(9, 'x，第一批家具到了，布置起来吧！沙发我先试……我先搬。'),
);

export const toMakeUp = said(
  mia(2, '这句我也喜欢！我已经趁早买了三束。'),
  mia(8, '……不行，得忍住，还要留奶茶钱。x，化妆间准备好了！'),
);

export const toTheCarpet = said(kevin(9, 'x，工作室的地毯到了，快来看看花纹和尺寸！南枝已经给它浇上水了。'));

export const toTheOutfit = said(
  mia(2, '这么多花，我最喜欢的是……嘘，不能说，别的花会听见。'),
  mia(2, 'x，去搭配衣服吧！南枝给全城的喜事送过花，今天的喜事，是她的。'),
);
