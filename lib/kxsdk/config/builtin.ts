/*
 * Builds the table of default settings on which the configuration classes work. Empty values for
 * the channel keys are laid down first, the named settings follow and replace them where both
 * exist, and repetitive groups such as advert limits are generated from lists of types. Addresses
 * are formed by putting the given service address before fixed paths. Each call builds a new outer
 * table, and `KXConfig` clones what it is given before it lays a remote configuration over it.
 */
import { KXBase64 } from '../tools/base64';
import type { JsonObject } from '../tools/records';
import { channelKeys } from './channelKeys';
import { cities } from './cities';

/**
 * The order is part of the settings: `s_sdk_adv_info` numbers the types by their position from 1,
 * so interstitial is "1" and icon "7", each in a group with its own number. Add new types at the
 * end, as one put in between would shift the numbers after it. The limits and waiting times
 * further down have lists of their own, which need their own entry.
 */
const advertTypes = ['interstitial', 'banner', 'embedded', 'video', 'url', 'paster', 'icon'];

/** Drawn in characters: "@" is the darkest, "0" the next, any other character lighter, a blank the lightest. */
const mark = `
  @@@   @@@
 @000@ @000@
@00000@00000@
@00000000000@
 @000000000@
  @0000000@
   @00000@
    @000@
     @0@
      @
`;

/**
 * Chosen by the first letter of a key; a key that begins with another letter would get
 * `undefined`. All empty tables are one and the same object, and `structuredClone` keeps such
 * sharing within its copy, so replace an empty table instead of writing into it.
 */
const emptyValue = { i: 0, s: '', t: {} };

/**
 * The settings as the SDK ships them. The first letter of a name tells the kind of value: "i" a number, "s" a text, "t"
 * a table. Addresses of services are paths here; `serviceAddress` is put before them. Credentials are always empty: a
 * deployment hands them in.
 */
export function builtInConfig(serviceAddress = ''): JsonObject {
  // Joins the two without adding a slash. The paths begin with one, so the service address must
  // come without one at its end; an empty address leaves paths from the root, such as
  // `/getservertime`.
  const service = (path: string) => serviceAddress + path;
  // Used for four channels. `samples` cuts this address at `/h5_games_res/common/` to learn the
  // server of its pictures, so that part has to stay as it is.
  const findMe = service('/h5_games_res/common/find_me/default.png');
  // The three entries of the privacy list differ in name but share this address.
  const policy = service('/notice/policy/oppopolicy.json');
  // Later entries win over earlier ones with the same name, so the generated empty values must
  // stay first, or they would wipe out the real ones. The letter rule has exceptions that matter
  // to readers: `i_sdk_weixin_grid_theme` holds a text, which `KXConfig.number` would turn into 0,
  // and `s_sdk_adv_info` holds a table, for which `KXConfig.text` gives an empty text. A banner
  // height of `null` makes `KXCopManager` report its default height to the game.
  return {
    ...Object.fromEntries(channelKeys.map((key) => [key, emptyValue[key[0] as keyof typeof emptyValue]])),
    i_sdk_weixin_grid_theme: 'white',

    s_game_name: '',
    s_sdk_version: 'unknown',
    i_net_timeout: 5000,
    i_channel_info_timeout: 3000,
    i_game_start_ready_timeout: 10000,
    i_sdk_debug_mode: 3,
    s_sdk_lan_debug_address: '',

    i_sdk_licence_info_mode: 1,
    s_sdk_licence_info: '',
    i_sdk_age_level_info_mode: 0,
    s_sdk_age_level_info: '',
    i_sdk_start_game_by_touch: 1,
    i_sdk_moregame_mode: 1,
    i_sdk_installShortcut_mode: 1,
    i_sdk_jumplist_mode: 1,
    i_sdk_moreWonderful_mode: 1,
    i_sdk_phone_vibrate: 0,
    i_sdk_support_open_url: 0,
    i_sdk_support_record_share: 1,
    t_customer_service_info: ['客服邮箱：service@example.com'],
    '//': 'i_sdk_adv_reference_banner_height: a number here goes before the height that each channel has',
    i_sdk_adv_reference_banner_height: null,

    i_sdk_jump_single_random_length: 5,
    i_sdk_jump_game_resource_mode: 0,
    s_sdk_weixin_find_me_url: findMe,
    s_sdk_baidu_find_me_url: findMe,
    s_sdk_headline_toutiao_find_me_url: findMe,
    s_sdk_headline_douyin_find_me_url: findMe,
    i_sdk_weixin_jump_game_reward_type: 0,
    i_sdk_sdkdemo_show_4399_water: 1,
    i_sdk_sdkdemo_native_return: 1,
    t_sdk_privacyPolicy_dataArray: [
      { name: '隐私政策', url: policy },
      { name: '最终用户许可协议', url: policy },
      { name: '儿童隐私保护指引', url: policy },
    ],
    t_sdk_record_duration_limit_object: { '*': { min: 3, max: 300 }, '2': { min: 15, max: 300 } },
    s_sdk_common_copyright_str: KXBase64.encode(mark),

    i_sdk_trim_adv_err_switch: 0,
    t_sdk_trim_adv_err_object: {
      oppoqg: {
        '(this.code==1001 || this.code == 1004)&&suCode': {
          11003: '暂时无法播放广告，请稍等一会儿再试吧！',
          '10001||10101||10403||10406': '您的网络好像不够流畅，请更换到良好的网络环境再播放广告。',
          11002: '这个广告只能在OPPO手机上播放，请确认您的机型。',
          10405: '您的操作系统版本太低，不能播放广告。',
        },
      },
      vivo: {
        'code||errCode': {
          30010: '广告播放失败了，可能是是由于您经常关闭广告造成的，稍等一会儿再试吧。',
          '-100||101||500': '您的网络好像不够流畅，请更换到良好的网络环境再播放广告。',
          '-3||108||30005': '暂时无法播放广告，请稍等一会儿再试吧！',
          30007: '暂时无法播放广告，请稍等一会儿再试吧！',
        },
      },
      'headline||weixin||qq': { 'code||errCode': { 1004: '暂时没有适合您观看的广告，请稍等一会儿再试吧！' } },
      baidu: {
        'code||errCode': {
          3010003: '您的网络好像不够流畅，请更换到良好的网络环境再播放广告。',
          '3010005||3010006': '正在为您播放广告，请稍等一会儿，不要重复点击。',
        },
      },
      '*': '广告播放失败了，重新试试看吧！',
    },

    t_sdk_exempt_advType_limit_arrays: ['girde'],
    s_sdk_adv_info: Object.fromEntries(
      advertTypes.map((type, index) => [String(index + 1), { type, group: [String(index + 1)] }]),
    ),
    ...Object.fromEntries(
      ['interstitial', 'banner', 'embedded', 'video', 'url', 'paster'].flatMap((type) => [
        [`i_sdk_adv_type_${type}_daily_limit`, 0],
        [`i_sdk_adv_type_${type}_cd`, 0],
      ]),
    ),
    ...Object.fromEntries(
      ['all', 'inter', 'banner', 'embed', 'video', 'url', 'paster'].map((type) => [`i_sdk_adv_${type}_launch_cd`, 0]),
    ),
    s_sdk_miniplay_user_play_game_time_event_id: '81011',
    s_sdk_miniplay_game_click_video_event_id: '81017',
    s_sdk_miniplay_game_adv_point_first_click_event_id: '81020',
    t_sdk_miniplay_game_adv_point_first_click_event_report_time_limit: 600,

    s_sdk_user_data_save_url: service('/savealluserdata'),
    s_sdk_user_data_get_url: service('/getuserdata'),
    s_sdk_cdk_url: service('/commoncdk/usecdk'),
    s_sdk_cdk_app_id: '0',
    s_sdk_common_checktime_url: service('/getservertime'),
    i_sdk_common_checktime_deferenceLimit: 300000,

    s_sdk_megadata_server_type_id: '61',
    i_sdk_megadata_mode: 0,
    s_sdk_megadata_game_id: '1',
    s_sdk_megadata_close_table_type_ids: '5',
    i_sdk_megadata_encrypt: 0,
    s_sdk_megadata_url: service('/megadatav7/batchuploaddata'),
    s_sdk_megadata_test_url: service('/megadatav7/batchtestmodedataupload'),
    i_sdk_megadata_upload_span: 5000,
    s_sdk_megadata_point_event_open_category_ids: '0;1;2;3;4;5;6;7;8;9;10',
    s_sdk_megadata_server_jump_game_type_id: 'jumpabtest',
    s_sdk_jump_game_statis_game_indexes: '1;2;3',
    t_sdk_common_event_ids: {
      open_share: '100',
      click_share: '101',
      add_subscrible: '102',
      click_subscrible: '103',
      click_more_game_icon_single: '104',
      click_more_game_icon_reward: '105',
      click_more_game_icon_list: '106',
      open_cdk: '107',
      click_more_game_channel_system_button: '108',
      weixin_toufang: '200',
    },

    s_sdk_cop_addr: service('/getdata/'),
    s_sdk_cop_game_id: '1',
    s_sdk_cop_channel_id: '0',
    s_sdk_cop_version: '101',
    t_sdk_cop_default_cop: { ad_h5: 0 },
    t_sdk_cop_strategy_setting: {
      策略一: { ad_h5: '1', key: '1' },
      策略二: { ad_h5: '2', key: '2' },
      策略三: { ad_h5: '3', key: '3' },
    },
    t_sdk_cop_simulate_city_data: cities,
  };
}
