import type { KXAdvObjectBase } from '../adv/objectBase';
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { dictionary } from '../tools/records';
import type { PanelItem } from '../ui/items';
import { addPanelSection } from '../ui/section';

/** A feature of the SDK. It registers its listeners in `init`, after those of this class. */
export abstract class KXModuleBase {
  /** Names the module to the loader and the advert engine, also in a build that shortens class names. */
  abstract readonly className: string;

  constructor(protected readonly sdk: Sdk) {}

  init() {
    addPanelSection(this.sdk.bus, this.getCollectionModuleCheckerPriority(), () => this.loadModuleCheckerConfig());
  }

  /** The advert engine has dropped this object. */
  onDisposeModule() {}

  /** Modules that come right after this one. */
  loadSubModules(): KXModuleBase[] {
    return [];
  }

  /** Names of the advert classes that this module can make. */
  getSubAdModuleClassName(): string[] {
    return [];
  }

  getAdMainClassName() {
    return '';
  }

  createSubAdObj(_className: string, _arg: string): KXAdvObjectBase | null {
    return null;
  }

  /** What the module's advert objects have in common; each is told its state. */
  createMainAdObj(): { readonly initState: unknown } | null {
    return null;
  }

  /** The module's section of the developer panel. */
  loadModuleCheckerConfig(): PanelItem[] {
    return [];
  }

  getCollectionModuleCheckerPriority(): number {
    return KXConst.PRIORITY_NONE;
  }
}

/** Starts the modules in their order and finds them by class name. */
export class KXSdkModuleLoader {
  private moduleName_2_object = dictionary<KXModuleBase>();
  private moduleName_2_subAdvModuleClassName = dictionary<string[]>();
  private moduleName_2_subAdvMainClassName = dictionary<string>();

  constructor(
    private readonly sdk: Sdk,
    private readonly makeModules: (sdk: Sdk) => KXModuleBase[],
  ) {}

  initAllModules() {
    const { log } = this.sdk;
    const tops = this.makeModules(this.sdk);
    for (const module of tops) {
      this.moduleName_2_subAdvModuleClassName[module.className] = module.getSubAdModuleClassName();
      this.moduleName_2_subAdvMainClassName[module.className] = module.getAdMainClassName();
    }
    log.log('KXSdkModuleLoader-moduleName_2_subAdvModuleClassName:', this.moduleName_2_subAdvModuleClassName);
    log.log('KXSdkModuleLoader-moduleName_2_subAdvMainClassName:', this.moduleName_2_subAdvMainClassName);

    const modules = tops.flatMap((module) => [module, ...module.loadSubModules()]);
    log.log('KXSdkModuleLoader--modules:', ...modules.map(({ className }) => className));
    for (const module of modules) {
      this.moduleName_2_object[module.className] = module;
      log.log('KXSdkModuleLoader--module.init:', module.className);
      try {
        module.init();
      } catch (error) {
        log.error(error);
      }
    }
    return modules;
  }

  getObjectByModuleName(className: string): KXModuleBase | null {
    return this.moduleName_2_object[className] ?? null;
  }

  /** The advert classes that each module can make, by the module's class name. */
  getSubAdModuleClassName(): Readonly<Record<string, readonly string[]>> {
    return this.moduleName_2_subAdvModuleClassName;
  }

  getSubAdMainClassName(): Readonly<Record<string, string>> {
    return this.moduleName_2_subAdvMainClassName;
  }
}
