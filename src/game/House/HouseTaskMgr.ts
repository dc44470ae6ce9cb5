import { Component } from '../../engine';
import { HouseData, playPersons } from './HouseData';
import { HouseGame } from './HouseGame';
import type { MapControl } from './MapControl';
import type { PersonControl } from './PersonControl';

const PERSONS = ['npc', 'npc1', 'npc2'];

/** Lets the persons act in the tasks, and leads the map to the rooms. Stands beside `HouseGame`. */
export class HouseTaskMgr extends Component {
  /** In the order of their names: "npc", "npc1", "npc2". */
  npcCons: PersonControl[] = [];
  mapCon!: MapControl;

  onLoad() {
    this.listen('onPlayNpcAnim', this.PlayNPCAnimations);
    this.listen('onBeginTask', this.OnBeginTask);
  }

  OnBeginTask(task: number) {
    playPersons(HouseData.Instance.GetTaskInfo(task));
  }

  PlayNPCAnimations(person: string, clips: number[]) {
    this.npcCons[PERSONS.indexOf(person)]?.PlayAnimations(clips);
  }

  /** Brings the point that the room marks with its child "New Label" into the middle. */
  MoveToTarget(room: number) {
    const mark = this.getComponent(HouseGame)!.allRoomMgr[room].find('New Label')!;
    const { x, y } = this.mapCon.map.toLocal(mark.toWorld());
    this.mapCon.MoveToTarget({ x: -x, y: -y }, 1);
  }
}
