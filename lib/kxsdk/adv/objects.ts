import type { Sdk } from '../sdk';
import type { KXAdvObjectBase } from './objectBase';
import { type AdvShowList, type AdvTemplate, advKeyOf } from './showList';

/** The advert objects that the templates of the show list call for. Templates with the same advert unit share one. */
export class AdvObjects {
  private byKey = new Map<string, KXAdvObjectBase>();
  private byTemplate = new Map<string, KXAdvObjectBase[]>();
  /** The objects of the last build that were new then. */
  private newByMainName = new Map<string, KXAdvObjectBase[]>();
  private readonly mainObjects = new Map<string, { readonly initState: unknown }>();

  constructor(private readonly sdk: Sdk) {}

  get(advKey: string) {
    return this.byKey.get(advKey);
  }

  set(advKey: string, object: KXAdvObjectBase) {
    this.byKey.set(advKey, object);
  }

  /** In the order of the template's arguments. */
  ofTemplate(tid: string): readonly KXAdvObjectBase[] {
    return this.byTemplate.get(tid) ?? [];
  }

  ofMainName(mainName: string): readonly KXAdvObjectBase[] {
    return this.newByMainName.get(mainName) ?? [];
  }

  /** The advert of this type that is on screen. */
  openedOf(advType: string) {
    return [...this.byKey.values()].find((object) => object.advType === advType && object.isOpened);
  }

  /** Makes the objects that are missing, keeps those that are still called for and disposes of the others. */
  rebuild({ templates, usedTids }: AdvShowList) {
    const old = this.byKey;
    this.byKey = new Map();
    this.byTemplate = new Map();
    this.newByMainName = new Map();
    for (const template of templates) {
      if (usedTids.has(template.templateId)) this.buildTemplate(template, old);
      else this.sdk.log.warn(`KXAdvManager-initAdv:tid [${template.templateId}] no advId use`);
    }
    for (const [advKey, object] of old) if (!this.byKey.has(advKey)) this.guard(() => object.onDisposeModule());
    for (const [mainName, objects] of this.newByMainName) this.joinMainObject(mainName, objects);
  }

  private buildTemplate({ templateId, moduleName, args, loadTypes }: AdvTemplate, old: Map<string, KXAdvObjectBase>) {
    const { log } = this.sdk;
    const module = this.moduleThatMakes(moduleName);
    if (!module) {
      log.warn(`KXAdvManager-initAdv: class ${moduleName} not found ,continue`);
      return;
    }
    const objects: KXAdvObjectBase[] = [];
    this.byTemplate.set(templateId, objects);
    for (const arg of new Set(args)) {
      const advKey = advKeyOf(moduleName, arg);
      const known = this.byKey.get(advKey) ?? old.get(advKey);
      if (known) {
        log.warn(`KXAdvManger-initAdv: class ${moduleName} already init,continue`);
        this.byKey.set(advKey, known);
        objects.push(known);
        continue;
      }
      const made = this.guard(() => {
        const object = module.createSubAdObj(moduleName, arg);
        object?.setLoadType(loadTypes[args.indexOf(arg)]);
        return object && { object, mainName: object.getMainClassNameString() };
      });
      if (!made) {
        // It may have registered itself before it failed.
        this.byKey.delete(advKey);
        continue;
      }
      objects.push(made.object);
      this.newByMainName.set(made.mainName, [...this.ofMainName(made.mainName), made.object]);
    }
  }

  private moduleThatMakes(moduleName: string) {
    const { loader } = this.sdk;
    const offers = Object.entries(loader.getSubAdModuleClassName());
    const offer = offers.find(([, classNames]) => classNames.includes(moduleName));
    return offer && loader.getObjectByModuleName(offer[0]);
  }

  /** New objects learn the state of an older main object. A new main object tells them itself. */
  private joinMainObject(mainName: string, objects: readonly KXAdvObjectBase[]) {
    const { loader } = this.sdk;
    const main = this.mainObjects.get(mainName);
    if (main) {
      for (const object of objects) this.guard(() => object.receiveMainClassInitState(main.initState));
      return;
    }
    const offer = Object.entries(loader.getSubAdMainClassName()).find(([, name]) => name && name === mainName);
    const made = offer && this.guard(() => loader.getObjectByModuleName(offer[0])?.createMainAdObj());
    if (made) this.mainObjects.set(mainName, made);
  }

  /** A fault in one platform's classes must not keep the other adverts away. */
  private guard<Result>(run: () => Result): Result | undefined {
    try {
      return run();
    } catch (error) {
      this.sdk.log.error('KXAdvManager-initAdv: an advert class failed:', error);
      return undefined;
    }
  }
}
