import { localStorageModule } from '../../../core/bridge/storedItem';
import type { Rivers } from '../../../core/store/types';
import type { Section } from '../../../core/types/configuration';
import { log_debug, log_warning, PLUGIN_ID } from './ftueLogger';
import { type FtueDataSourceItem, prepareDataSource } from './prepareDataSource';

const ShowSequence = {
  Once: 'show_sequence_once',
  OnceUntilCompleted: 'show_sequence_once_until_completed',
  EveryTime: 'show_sequence_every_time',
} as const;

type Version = string | number;

/** The visitor's stored progress in a sequence of steps. */
interface StoredSteps {
  readonly flowVersion: Version;
  readonly finished: readonly string[];
}

/** Decides whether a visitor sees the steps, and keeps track of the current step. */
export class FtueDataSourceManager {
  private static instance: FtueDataSourceManager | undefined;
  static getInstance(): FtueDataSourceManager {
    FtueDataSourceManager.instance ??= new FtueDataSourceManager();
    return FtueDataSourceManager.instance;
  }

  private flowVersion: Version = 1;
  private expectedSessionNumber = 1;
  private showSequence: unknown;
  private screenId = '';
  /** Set once after each start of the app; 0 until then. */
  private currentSessionNumber = 0;
  private dataSource: readonly FtueDataSourceItem[] = [];
  private currentScreenIndex = 0;

  async prepareData(general: Section, rivers: Rivers, screenId: string): Promise<void> {
    this.flowVersion = (general.flow_version as Version) || 1;
    this.expectedSessionNumber = Number(general.session_number || 1);
    this.showSequence = general.show_sequence;
    this.screenId = screenId;

    await this.prepareSessionNumber();
    this.dataSource = prepareDataSource(general, rivers, await this.readFinishedSteps());
    if (this.dataSource.length === 0) throw new Error(NO_STEPS);
    const unfinished = this.dataSource.findIndex(({ finished }) => !finished);
    this.currentScreenIndex = unfinished === -1 ? this.dataSource.length - 1 : unfinished;
  }

  async needsToPresentPlugin(): Promise<boolean> {
    const seen = await read(this.records.flowVersion);
    if (!isNewer(this.flowVersion, seen) && this.showSequence !== ShowSequence.EveryTime) return false;
    // a visitor who has not seen the steps in the expected session sees them in a later one
    return this.currentSessionNumber >= this.expectedSessionNumber;
  }

  /** A sequence that shows only once counts as seen as soon as it appears, even if it is not finished. */
  markFinishedIfNeeded(): void {
    if (this.showSequence === ShowSequence.Once) keep(this.records.flowVersion.save(this.flowVersion));
  }

  getDataSource = (): FtueDataSourceItem | null => this.dataSource[this.currentScreenIndex] ?? null;
  getCurrentScreenIndex = (): number => this.currentScreenIndex;
  isFirstScreenIndex = (): boolean => this.currentScreenIndex === 0;
  isLastScreenIndex = (): boolean => this.findNextIndex() === -1;

  /** Moves to the next unfinished step. Returns null if there is none. */
  nextDataSource(): FtueDataSourceItem | null {
    const next = this.findNextIndex();
    return next === -1 ? null : this.moveTo(next, true);
  }

  previousDataSource(): FtueDataSourceItem | null {
    return this.isFirstScreenIndex() ? null : this.moveTo(this.currentScreenIndex - 1, false);
  }

  finishScreen(): void {
    const { flowVersion, steps } = this.records;
    if (this.showSequence !== ShowSequence.EveryTime) keep(flowVersion.save(this.flowVersion));
    keep(steps.remove());
    keep(sessionNumber.remove());
  }

  private async prepareSessionNumber(): Promise<void> {
    if (this.currentSessionNumber) {
      log_debug(`prepareSessionNumber: session is alredy exist: ${this.currentSessionNumber}, skipping`);
      return;
    }
    this.currentSessionNumber = (Number(await read(sessionNumber)) || 0) + 1;
    keep(sessionNumber.save(this.currentSessionNumber));
    log_debug(`prepareSessionNumber: new session number: ${this.currentSessionNumber}`);
  }

  private async readFinishedSteps(): Promise<readonly string[]> {
    if (this.showSequence !== ShowSequence.OnceUntilCompleted) return [];
    const stored = (await read(this.records.steps)) as Partial<StoredSteps> | null | undefined;
    // the progress in another version does not count
    return stored?.flowVersion === this.flowVersion && Array.isArray(stored.finished) ? stored.finished : [];
  }

  private findNextIndex = (): number =>
    this.dataSource.findIndex(({ finished }, index) => index > this.currentScreenIndex && !finished);

  /** Moving forward marks the current step as finished. Moving back marks the previous step as unfinished. */
  private moveTo(index: number, isForward: boolean): FtueDataSourceItem | null {
    const changed = isForward ? this.currentScreenIndex : index;
    this.dataSource = this.dataSource.map((step, position) =>
      position === changed ? { ...step, finished: isForward } : step,
    );
    this.currentScreenIndex = index;

    const finished = this.dataSource.filter((step) => step.finished).map(({ screenId }) => screenId);
    keep(this.records.steps.save({ flowVersion: this.flowVersion, finished } satisfies StoredSteps));
    return this.getDataSource();
  }

  /** The stored records of this sequence. A layout may have several sequences. */
  private get records() {
    return {
      flowVersion: localStorageModule(`flow_version_${this.screenId}`, PLUGIN_ID),
      steps: localStorageModule(`steps_${this.screenId}`, PLUGIN_ID),
    };
  }
}

const NO_STEPS = 'Please check plugin configuration in Vetto Layouts. At least one screen must be defined';

type Item = ReturnType<typeof localStorageModule>;
const sessionNumber: Item = localStorageModule('session_number', PLUGIN_ID);

/** Returns undefined if the record cannot be read. */
const read = (item: Item): Promise<unknown> =>
  item.get().catch((error) => log_warning('Could not read a record', { error }));

/** Logs a failed change of a record. The steps go on without waiting for the change. */
const keep = (writing: Promise<void>): void => {
  writing.catch((error) => log_warning('Could not keep a record', { error }));
};

/** A version that is not a number counts as newer whenever it differs from the version that was seen. */
function isNewer(version: Version, seen: unknown): boolean {
  if (seen === undefined || seen === null) return true;
  const difference = Number(version) - Number(seen);
  return Number.isNaN(difference) ? version !== seen : difference > 0;
}
