/** City ids of the remote-configuration service. */
export const cities: Record<string, string> = {
  0: '未知城市',
  101: '北京',
  201: '上海',
  301: '天津',
  401: '重庆',
  501: '宁波',
};
