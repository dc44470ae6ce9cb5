import { HouseTalkPage } from '../../game/House/HouseTalkPage';
import { HouseTaskPage } from '../../game/House/HouseTaskPage';
import { picture } from '../kit';
import { dialogue } from './talkPage';
import { taskList } from './taskPage';

export const housetaskPage = () => taskList('housetaskPage', new HouseTaskPage(), picture('head', 'sign_house'));

export const housetalkPage = () => dialogue('housetalkPage', new HouseTalkPage());
