import { about, acrossStage, kevin, mia, susan } from '../../../tables/talk';
import { said } from '../chapter/said';

// What people say in the chapter's opening and between its sections. The first "x" is the player's name.

/** Ruohan has tried her catwalk in slippers; one of them squeaked. */
export const intro = said(
  ...acrossStage(
    susan(4, '哈哈，我这回的搭档是大明星，粉丝三千万！你们拿什么赢？', 'union6_0_2'),
    mia('union6_0_2', '谁来都不怕，我们一样拼尽全力！我们有x，还有……还有凯文！', 'npc3_emo4'),
    kevin('union6_0_1', '“还有”是什么意思？……算了。先帮人实现心愿，输赢排后面。', 'npc3_emo2'),
    susan(3, '少骗自己了，赢的只会是我。……签名照要吗？不要拉倒。', 'union6_0_1'),
  ),
);

/** Now she sits before them. */
export const atFirstSight = said(...acrossStage(susan(2, '哟，这不是表情包本人吗？')));

export const toTheRoom = said(kevin(1, 'x，若涵家要收拾的东西可不少，开工吧！听说镜子全在面壁。'));

export const toHairCare = said(
  about(10, mia(2, '家里一下子亮了！窗户上那条毯子，总算可以回床上睡觉了。')),
  mia(2, 'x，接下来护理头发吧！那个发夹断了三个齿，还在坚守岗位。'),
);

export const toTheWardrobe = said(kevin(9, 'x，我想给若涵做一间衣帽间，你看怎么样？规矩就一条：浴袍只许占一个衣架。'));

export const toSkinCare = said(mia(2, '衣帽间太完美了，我差点把自己也挂进去！x，来化妆间吧！'));

export const toTheBathroom = said(kevin(2, 'x，上楼吧，还有好多地方等你改造。……我也没哭，是楼上漏水。'));

export const toMakeUp = said(mia(2, '若涵，走，跟x去化妆间！这次我不发短信，我来牵你。', 'story6_emo3'));

export const toTheCinema = said(kevin(9, 'x，楼上拆得差不多了，来设计家庭影院吧！片单我查过，没有那段录像。'));

export const toTheOutfit = said(
  mia(2, '影院太有气氛了！片子还没放，我已经鼓了三次掌。'),
  mia(2, 'x，去更衣间吧！今晚的主角，不坐在台下。'),
);
