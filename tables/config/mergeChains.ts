import type { Report } from '../Table';

export interface MergeChain {
  name: string;
  /** What the chain is about, for whoever draws it. */
  about: string;
  /**
   * The names of its levels from the first to the top, each with its picture. Names between colons are emoji of the
   * Fluent set, to be drawn as they are; the other words say what to draw or to add. Each level looks like more than
   * the one before it.
   */
  levels: Record<string, string>;
}

/** The chains of the merge game. Their order is content: statistics count the chains by it. */
export const mergeChains: Record<string, MergeChain> = {
  // What the player has from the start
  box1: {
    name: '柜子',
    about:
      'Cabinet: fittings first, then furniture that gets wider and richer. It gives the first piece of other chains.',
    levels: {
      柜门把手: 'round brass door knob on its plate',
      木隔板: 'one wooden shelf board on two brackets',
      小抽屉: 'a single wooden drawer, pulled out, with a brass knob',
      简易柜子: 'small open cabinet of plain wood with one shelf',
      双门柜子: 'mint cabinet with two closed doors and short legs',
      玻璃展示柜: 'tall white display cabinet, glass doors, lit shelves',
      豪华衣柜: 'wide rose wardrobe with gold trim, an oval mirror and clothes showing at the open door',
    },
  },
  drop1: {
    name: '工具箱',
    about: 'Toolbox: each box has its own colour, and more trays and tools than the one before.',
    levels: {
      箱扣: 'steel box latch, snapped open',
      提手: 'red plastic carrying handle with two screws',
      零件托盘: 'empty grey tray with six compartments',
      小工具盒: 'small sky-blue box with one latch',
      铁皮工具盒: 'longer green tin box with a folding handle and two latches',
      红色工具箱: ':toolbox:',
      双层工具箱: 'orange box opened to two stepped trays of small parts',
      滚轮工具箱: 'tall yellow and black box on two wheels with a pull handle',
      专业工具车: 'teal roller cabinet with four drawers, a wrench and a hammer on top',
      豪华工具盒: 'purple case with gold corners and a gold star, open, its tools shining',
    },
  },
  sdrop1: {
    name: '装修工具',
    about: 'Tools: from the hand tool in every drawer to machines.',
    levels: {
      螺丝刀: ':screwdriver:',
      扳手: 'wrench with a blue handle',
      锤子: ':hammer:',
      老虎钳: 'pliers with thick red handles, a little open',
      卷尺: 'yellow tape measure with its tape pulled out',
      手锯: ':carpentry-saw:',
      刨子: 'wooden plane with a curl of shaving',
      斧头: ':axe:',
      台钳: 'blue bench vice',
      人字梯: 'open yellow stepladder with three steps',
      打磨机: 'round green sander with a cloud of dust',
      曲线锯: 'blue jigsaw cutting a board',
      圆锯: 'red circular saw with a big toothed blade',
      电钻: 'orange cordless drill with a gold chuck and a sparkle',
    },
  },
  sdrop2: {
    name: '五金配件',
    about: 'Hardware, from a nail to the finished lock.',
    levels: {
      钉子: 'three steel nails, crossed',
      螺母螺栓: ':nut-and-bolt:',
      挂钩: ':hook:',
      齿轮: 'copper cogwheel',
      链条: 'three gold links of a chain',
      古铜钥匙: ':old-key:',
      门锁: ':locked-with-key:',
    },
  },
  sdrop3: {
    name: '灯具',
    about: 'Light: from the battery to the chandelier.',
    levels: {
      电池: ':battery:',
      插头: ':electric-plug:',
      灯泡: ':light-bulb:',
      手电筒: ':flashlight:',
      台灯: 'coral desk lamp with a bent arm and a warm cone of light',
      水晶吊灯: 'gold chandelier with six candles and crystal drops',
    },
  },

  // Cleaning
  drop3: {
    name: '清洁车',
    about: 'Cleaning cart: its parts first, then carts that carry more and more.',
    levels: {
      小轮子: ':wheel:',
      围裙: 'blue apron with a white pocket',
      塑料筐: 'empty white plastic crate with holes',
      清洁提篮: 'lilac caddy with a handle in its middle, holding one cloth',
      清洁小推车: 'one-tier yellow cart with a bottle',
      双层清洁车: 'two-tier turquoise cart with bottles and cloths',
      带桶清洁车: 'two-tier blue cart with a mop bucket in front',
      酒店清洁车: 'tall cream cart with towels, bottles and a large rubbish bag',
      豪华清洁车: 'pink and gold cart with everything on it, a bell and bubbles',
    },
  },
  sdrop5: {
    name: '清洁工具',
    about: 'What one cleans with, from the sink to the whole flat.',
    levels: {
      海绵: ':sponge:',
      抹布: 'folded cloth in blue check',
      旧牙刷: 'mint toothbrush',
      马桶塞: ':plunger:',
      扫帚: ':broom:',
      水桶: ':bucket:',
      万能刷: 'big two-sided brush in teal with white bristles and a rainbow shine',
      旋转拖把: 'spin mop standing in its orange bucket',
      吸尘器: 'red vacuum cleaner with its hose and nozzle',
    },
  },
  sdrop6: {
    name: '洗涤用品',
    about: 'Washing: from a bar of soap to the laundry room.',
    levels: {
      香皂: ':soap:',
      洗手液: ':lotion-bottle:',
      喷雾清洁剂: 'green spray bottle with a puff of mist',
      洗衣粉: 'orange box of washing powder with a swirl, a scoop beside it',
      洗衣液: 'large violet jug with a measuring cap',
      脏衣篮: 'wicker basket filled with bright laundry',
      洗衣机: 'white washing machine, round door, blue water and foam',
      洗烘套装: 'washer and dryer on top of each other in dark silver, towels on top',
    },
  },

  // Sewing
  drop11: {
    name: '针线盒',
    about: 'Sewing box: haberdashery first, then boxes with more compartments.',
    levels: {
      纽扣: 'one large coral button with four holes',
      别针: ':safety-pin:',
      剪刀: ':scissors:',
      针线铁盒: 'round blue biscuit tin, lid ajar, one reel of thread inside',
      藤编针线篮: 'wicker basket with a flowered lining and three reels',
      三层针线盒: 'wooden box unfolded to three trays of coloured thread',
      裁缝工作台: 'small table with a cutting mat, a ruler and rolls of cloth',
      豪华裁缝柜: 'mint and gold tailor cabinet with a dress form beside it',
    },
  },
  sdrop16: {
    name: '缝纫机',
    about: 'Sewing: material first; from level 5 on machines that sew clothes.',
    levels: {
      线轴: ':thread:',
      穿线针: ':sewing-needle:',
      毛线球: ':yarn:',
      花布卷: 'two rolls of patterned cloth, pink dots and yellow stripes',
      手摇缝纫机: 'old black sewing machine with gold ornament and a hand wheel',
      电动缝纫机: 'white and pink electric sewing machine with a piece of cloth',
      专业缝纫机: 'large lavender machine with a screen and four cones of thread',
    },
  },
  tdrop6: {
    name: '新衣服',
    about: 'What the sewing machine makes.',
    levels: {
      袜子: ':socks:',
      围巾: ':scarf:',
      T恤: ':t-shirt:',
      外套: ':coat:',
      晚礼服: 'long ruby gown with glitter on a hanger',
    },
  },

  // Flowers
  drop2: {
    name: '花房',
    about: 'Garden things first, then ever larger places that hold flower seeds.',
    levels: {
      园艺手套: ':gloves: in green with a leaf',
      小铲子: 'garden trowel with a wooden handle and a little earth',
      洒水壶: 'yellow watering can with drops',
      种子抽屉柜: 'tiny wooden chest with six labelled drawers, one open with seeds',
      木头花架: 'two-step wooden stand with pots',
      花车: 'pink flower cart with an awning and two wheels',
      玻璃温室: 'small glass house with a pointed roof and green inside',
      穹顶花房: 'white and gold conservatory with a dome, full of flowers',
    },
  },
  sdrop4: {
    name: '花种',
    about: 'Flower seeds: more of them, in a better container. The last two can be opened.',
    levels: {
      一粒花种: 'one striped seed with a small green tip',
      一把花种: 'little heap of five seeds',
      一碟花种: 'blue saucer full of seeds',
      一袋花种: 'paper bag with a printed flower, rolled open',
      一罐花种: 'large glass jar with a ribbon, seeds in coloured layers',
    },
  },
  tdrop1: {
    name: '盆花',
    about: 'What grows from the seeds; from level 5 on it gives petals.',
    levels: {
      嫩芽: ':seedling:',
      小盆栽: ':potted-plant:',
      郁金香: ':tulip:',
      风信子: ':hyacinth:',
      玫瑰花丛: 'round rose bush in a terracotta pot with five pink blooms',
      玫瑰拱门: 'white garden arch covered with red and pink roses',
    },
  },
  fdrop1: {
    name: '香水',
    about: 'Petals become perfume; every bottle has its own shape and colour.',
    levels: {
      花瓣: 'three pink rose petals',
      花露: 'slim glass tube with rose water and a cork',
      精油: 'brown dropper bottle with a leaf label',
      香水: 'round pink bottle with a tasselled atomiser',
      水晶香水: 'faceted violet crystal bottle with a gold butterfly stopper, shining',
    },
  },

  // Kitchen
  drop4: {
    name: '冰箱',
    about: 'Fridge: small things of the kitchen first, then fridges that grow.',
    levels: {
      冰箱贴: 'smiling avocado magnet',
      冰块: ':ice:',
      保鲜盒: 'clear food box with a green lid and salad inside',
      迷你冰箱: 'knee-high mint fridge with one door and a round handle',
      复古冰箱: 'tall red fridge with round corners and chrome',
      双门冰箱: 'silver fridge with two doors and an ice dispenser',
      豪华冰箱: 'wide cream and gold fridge, both doors open, full of food and light',
    },
  },
  sdrop7: {
    name: '咖啡机',
    about: 'Coffee: ingredients and small tools first; from level 5 on makers that pour drinks.',
    levels: {
      咖啡豆: 'three roasted coffee beans',
      咖啡粉: 'wooden scoop heaped with ground coffee',
      滤杯: 'glass dripper with a paper filter, dripping',
      磨豆机: 'wooden hand grinder with a crank and a drawer',
      摩卡壶: 'eight-sided aluminium moka pot with steam',
      法压壶: 'glass French press with a copper frame',
      滴滤咖啡机: 'black filter machine with a full glass jug',
      意式咖啡机: 'red espresso machine with one cup',
      双头咖啡机: 'wide steel bar machine with two cups and a gauge',
      豪华咖啡机: 'upright copper dome machine with a gold star on top',
    },
  },
  tdrop2: {
    name: '饮品',
    about: 'What the coffee makers pour.',
    levels: {
      热咖啡: ':hot-beverage:',
      拉花拿铁: 'wide turquoise cup seen from above, heart in the foam',
      冰可乐: ':cup-with-straw:',
      珍珠奶茶: ':bubble-tea:',
      热带果饮: ':tropical-drink:',
    },
  },
  sdrop8: {
    name: '烤箱',
    about: 'Baking: ingredients first; from level 5 on ovens.',
    levels: {
      鸡蛋: ':egg:',
      黄油: ':butter:',
      面粉: 'white flour sack with an ear of wheat, a little spilled',
      面团: 'ball of dough with a rolling pin',
      小烤箱: 'small orange toaster oven with a window',
      台式烤箱: 'blue countertop oven with three knobs and a glowing window',
      嵌入式烤箱: 'black built-in oven with a tray of buns',
      双层烤箱: 'tall steel oven with two glowing doors',
      砖窑烤炉: 'domed brick oven with a wood fire',
      豪华烤炉: 'cream and gold range cooker with four doors and a hood',
    },
  },
  tdrop3: {
    name: '糕点',
    about: 'What the ovens bake.',
    levels: {
      曲奇: ':cookie:',
      牛角包: ':croissant:',
      杯子蛋糕: ':cupcake:',
      草莓蛋糕: ':shortcake:',
      生日蛋糕: ':birthday-cake:',
    },
  },
  sdrop9: {
    name: '水果',
    about: 'Fruit by size.',
    levels: {
      樱桃: ':cherries:',
      草莓: ':strawberry:',
      橘子: ':tangerine:',
      桃子: ':peach:',
      菠萝: ':pineapple:',
      西瓜: ':watermelon:',
      水果篮: 'wicker basket with a bow, heaped with mixed fruit',
    },
  },

  // Beauty
  drop5: {
    name: '梳妆台',
    about: 'Things from the handbag first, then bags, cases and dressing tables.',
    levels: {
      手持镜: ':mirror:',
      化妆刷: 'fluffy blusher brush with a gold ferrule',
      手拿包: ':clutch-bag:',
      化妆包: 'pink zip pouch with white dots, a brush looking out',
      化妆箱: 'silver beauty case opened to two trays',
      小梳妆台: 'white table with one drawer and a round mirror',
      灯光梳妆台: 'pink table with a square mirror framed by bulbs',
      豪华梳妆台: 'gold and lilac table with a three-part mirror, a stool and a vase',
    },
  },
  sdrop10: {
    name: '彩妆',
    about: 'Make-up: from the cotton bud to the whole set.',
    levels: {
      棉签: 'two crossed cotton buds',
      粉扑: 'round pink powder puff with a ribbon',
      眉笔: 'brown eyebrow pencil with a small brush at its end',
      口红: ':lipstick:',
      指甲油: 'round bottle of violet nail polish',
      腮红: 'open round compact with coral blusher and a mirror',
      粉底液: 'square glass bottle of beige foundation with a black pump',
      眼影盘: 'open palette with eight bright colours',
      彩妆套装: 'opened violet case with lipsticks, palettes and brushes in rows',
    },
  },
  sdrop11: {
    name: '美发用品',
    about: 'Hair: from the scrunchie to the salon.',
    levels: {
      发圈: 'violet velvet scrunchie',
      梳子: ':hair-pick:',
      蝴蝶结: ':ribbon:',
      卷发筒: 'three green curlers',
      发胶: 'tall gold spray can with a cap beside it',
      吹风机: 'pink hair dryer with a stream of air',
      直板夹: 'black and rose straightener, open, with heat waves',
      卷发棒: 'turquoise curling iron with a curl of hair around it',
      烫发机: 'salon chair with a large dryer hood',
    },
  },
  sdrop17: {
    name: '首饰',
    about: 'Jewellery: from one pearl to the crown.',
    levels: {
      珍珠: 'one pearl in an open shell',
      耳环: 'pair of gold drop earrings with turquoise stones',
      戒指: ':ring:',
      手链: 'bracelet of coloured beads with a heart charm',
      腕表: ':watch: with a rose strap',
      项链: 'gold necklace with a large emerald on a velvet bust',
      皇冠: ':crown:',
    },
  },

  // Fairground
  drop6: {
    name: '游乐园',
    about: 'Fairground: decoration first, then stalls and attractions that sell sweets and toys.',
    levels: {
      门票: ':admission-tickets:',
      彩旗: 'string of five coloured pennants',
      遮阳伞: ':umbrella-on-ground:',
      木推车: 'empty wooden barrow with two wheels',
      冰淇淋车: 'white and pink ice-cream cart with a striped roof',
      糖果摊: 'yellow stall with jars of sweets and a counter',
      小吃餐车: 'turquoise food truck with its hatch open',
      碰碰车场: 'small round pavilion with a purple bumper car and lights',
      马戏团: ':circus-tent:',
      梦幻乐园: 'pink castle with a roller coaster around it and fireworks',
    },
  },
  sdrop12: {
    name: '冰淇淋',
    about: 'Ice cream, more of it each time. The first one sets into a pudding if it is left alone.',
    levels: {
      原味冰淇淋: ':soft-ice-cream:',
      冰棍: 'ice lolly in three colours with a bite taken',
      双球冰淇淋: 'cone with a strawberry and a mint scoop',
      冰淇淋杯: ':ice-cream:',
      刨冰: ':shaved-ice:',
      香蕉船: 'long glass boat with a banana, three scoops and sauce',
      冰淇淋塔: 'tall glass with six scoops, wafers, a cherry and a sparkler',
    },
  },
  tdrop4: {
    name: '甜点',
    about: 'Desserts: the first comes from an ice cream that was left to set.',
    levels: {
      布丁: ':custard:',
      甜甜圈: ':doughnut:',
      华夫饼: ':waffle:',
      松饼: ':pancakes:',
      水果派: ':pie: with berries',
      马卡龙塔: 'cone-shaped tower of pastel macarons',
      下午茶点心架: 'three-tier gold stand with little cakes',
    },
  },
  sdrop13: {
    name: '糖果',
    about: 'Sweets: from one sweet to the machine that is full of them.',
    levels: {
      水果糖: ':candy:',
      棒棒糖: ':lollipop:',
      巧克力: ':chocolate-bar:',
      团子: ':dango:',
      爆米花: ':popcorn:',
      棉花糖: 'large pink and blue cotton candy on a stick',
      糖果罐: 'round glass jar of sweets with a red lid',
      扭糖机: 'red gumball machine on a stand with a glass globe',
    },
  },
  sdrop15: {
    name: '玩具',
    about: 'Toys: from the hand to the whole fairground ride.',
    levels: {
      溜溜球: ':yo-yo:',
      气球: ':balloon:',
      风筝: ':kite:',
      泰迪熊: ':teddy-bear:',
      旋转木马: ':carousel-horse:',
      摩天轮: ':ferris-wheel:',
    },
  },

  // Birds
  drop7: {
    name: '大树',
    about: 'A tree grows; from level 5 on birds live in it.',
    levels: {
      栗子: ':chestnut:',
      树苗: 'thin sapling with three leaves tied to a stake',
      灌木: 'round green bush with a few white flowers',
      绿树: ':deciduous-tree:',
      樱花树: 'broad pink blossoming tree with a bird on a branch',
      树屋: 'huge tree with a wooden house in it, a ladder and lanterns',
    },
  },
  sdrop14: {
    name: '鸟屋',
    about: 'What birds build with, then bird houses that hold eggs.',
    levels: {
      羽毛: ':feather:',
      稻草: 'bundle of straw',
      空鸟巢: 'empty nest of twigs',
      木头鸟屋: 'small wooden bird house with a red roof on a pole',
      双层鸟屋: 'blue bird house with two floors and two round doors',
      城堡鸟屋: 'white bird castle with three gold-topped towers',
    },
  },
  tdrop5: {
    name: '彩蛋',
    about: 'Eggs. The first hatches if it is left alone; merged eggs become treasures.',
    levels: {
      斑点鸟蛋: 'one pale blue speckled egg on a tuft of moss',
      一窝鸟蛋: 'the nest with three blue eggs',
      彩绘蛋: 'upright egg painted with pink and yellow zigzags',
      彩蛋篮: 'small basket with four coloured eggs and grass',
      水晶蛋: 'egg cut from ice-blue crystal with light inside',
      黄金蛋: 'shining gold egg on a red cushion',
      皇家彩蛋: 'green enamel egg with gold net and pearls, open, a tiny swan inside',
    },
  },
  fdrop2: {
    name: '小鸟',
    about: 'What hatches, more splendid each time.',
    levels: {
      破壳小鸡: ':hatching-chick:',
      毛绒小鸡: ':front-facing-baby-chick:',
      鹦鹉: ':parrot:',
      天鹅: ':swan:',
      孔雀: ':peacock:',
    },
  },

  // Chests and lucky cats
  box2: {
    name: '宝箱',
    about: 'Treasure chest: wood, silver, gold. Draw it closed.',
    levels: {
      迷你宝箱: 'small wooden chest with iron bands',
      白银宝箱: 'larger silver chest with a blue gem',
      黄金宝箱: 'large gold chest with rubies, light coming out of the gap',
    },
  },
  box3: {
    name: '体力宝箱',
    about: 'Green chest with the blue bolt of energy on its front; more bolts and more ornament by level.',
    levels: {
      初级体力宝箱: 'small green chest with one bolt',
      中级体力宝箱: 'emerald chest with two bolts and silver edges',
      高级体力宝箱: 'dark green and gold chest with three bolts, sparks around it',
    },
  },
  box4: {
    name: '招财猫',
    about: 'Lucky cat with a raised paw that holds gold and diamonds.',
    levels: {
      初级招财猫: 'small white lucky cat with a red collar',
      中级招财猫: 'larger pink lucky cat holding one big coin',
      高级招财猫: 'golden lucky cat on a heap of coins and gems',
    },
  },

  // Awards, collected with a tap
  drop8: {
    name: '体力',
    about: 'Energy: bolts, more of them by level.',
    levels: {
      初级体力: 'one blue bolt',
      中级体力: 'three blue bolts in a fan',
      高级体力: 'glass flask full of bolts with a cork',
      超级体力: 'large round battery tank of bolts with blue arcs',
    },
  },
  drop9: {
    name: '金币',
    about: 'Gold, more of it by level.',
    levels: {
      初级金币: 'one coin with a heart',
      中级金币: 'two stacks of coins',
      高级金币: 'money bag tied with a red string',
      超级金币: 'open treasure tray heaped with gold bars and coins',
    },
  },
  drop10: {
    name: '宝石',
    about: 'Diamonds, more of them by level.',
    levels: {
      初级宝石: 'one violet diamond',
      中级宝石: 'three violet diamonds',
      高级宝石: 'blue velvet pouch spilling diamonds',
      超级宝石: 'tall cluster of large diamonds on a gold stand, shining',
    },
  },
  edrop1: {
    name: '经验',
    about: 'Experience: the blue star of the level badge, more by level.',
    levels: {
      初级经验: 'one small blue star',
      中级经验: 'three blue stars in a row, the middle one larger',
      高级经验: 'blue star in a silver ring with rays',
      超级经验: 'large blue star with gold wings',
    },
  },
  hdrop1: {
    name: '桃心',
    about: 'Hearts that start the block puzzle, more by level.',
    levels: {
      初级桃心: 'one glossy pink heart',
      中级桃心: 'two glossy pink hearts',
      高级桃心: ':heart-with-ribbon:',
      超级桃心: 'heart-shaped red box, open, full of small hearts',
    },
  },
  box5: {
    name: '加速器',
    about: 'Moves all clocks on: timepieces.',
    levels: {
      初级加速器: ':stopwatch:',
      中级加速器: ':hourglass-not-done: with blue sand',
      高级加速器: 'red alarm clock with a rocket flame',
    },
  },
  box6: {
    name: '无限体力',
    about: 'Energy without end for a while: potions with the sign of infinity.',
    levels: {
      初级无限体力: 'small round potion in orange with a white infinity sign',
      中级无限体力: 'larger heart-shaped potion in magenta with the sign',
      高级无限体力: 'winged gold bottle with a glowing sign',
    },
  },

  // Gift boxes: one shape, each in its own colours with a piece of its content on the lid
  boxdrop1: gift('花种礼盒', 'green box, yellow ribbon, a flower seed bag on the lid'),
  boxdrop2: gift('洗涤礼盒', 'white box, sky-blue ribbon, a bar of soap and bubbles on the lid'),
  boxdrop3: gift('裁缝礼盒', 'cream box, red ribbon, a reel of thread on the lid'),
  boxdrop4: gift('彩妆礼盒', 'rose box, black ribbon, a powder puff on the lid'),
  boxdrop5: gift('糖果礼盒', 'yellow box with red stripes, a wrapped sweet on the lid'),
  boxdrop6: gift('鸟屋礼盒', 'brown box, moss ribbon, a white feather on the lid'),
  boxdrop7: gift('美发礼盒', 'violet box, gold ribbon, a comb on the lid'),
  boxdrop8: gift('冰淇淋礼盒', 'mint box, white ribbon, an ice-cream cone on the lid'),
  boxdrop9: gift('烘焙礼盒', 'orange box, brown ribbon, an egg on the lid'),
  boxdrop10: {
    name: '宝石礼袋',
    about: 'The prize for all missions of a day: not a box but a bag.',
    levels: { 宝石礼袋: 'large royal-blue gift bag with gold cords, diamonds looking out' },
  },
  boxdrop11: gift('水果礼盒', 'red box, green ribbon, two cherries on the lid'),
  boxdrop12: gift('首饰礼盒', 'black velvet box, pearl ribbon, earrings on the lid'),
};

function gift(name: string, picture: string): MergeChain {
  return { name, about: 'Gift box with the first levels of one chain.', levels: { [name]: picture } };
}

/** Every item in the order of the chains: its id, name and picture. */
export const mergeItems = Object.entries(mergeChains).flatMap(([chain, { levels }]) =>
  Object.entries(levels).map(([name, picture], index) => ({
    id: `${chain}_lv${index + 1}`,
    chain,
    level: index + 1,
    name,
    picture,
  })),
);

export function checkMergeChains(report: Report) {
  if (Object.keys(mergeChains).length !== 56) report('there are not 56 chains');
  if (mergeItems.length !== 300) report(`${mergeItems.length} items instead of 300`);
  for (const field of ['name', 'picture'] as const) {
    const seen = new Map<string, string>();
    for (const item of mergeItems) {
      // An emoji may stand in one item only, whatever is added to it.
      const key = item[field].match(/:.+:/)?.[0] ?? item[field];
      if (seen.has(key)) report(`${item.id} has the ${field} of ${seen.get(key)}`);
      seen.set(key, item.id);
    }
  }
}
