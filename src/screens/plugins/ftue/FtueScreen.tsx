/*
 * Runs a sequence of steps, as a hook before a requested screen if there is a `callback`, or else
 * as a screen of its own. On mount it prepares the shared manager and then either draws the
 * current step or ends at once with the given payload. From then on the manager owns the position
 * and `step` mirrors it, so a move changes the manager first and the state second. Closing and
 * signing up both pass through `finish`, which takes effect once and hands over to `end`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DockedFilmContext } from '../../../core/contexts/DockedFilmContext';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import { markToSkip } from '../../../core/screenHooks/skipMark';
import type { HookCallbackPayload, HookPayload, HookScreenProps } from '../../../core/screenHooks/types';
import { useLeave } from '../../../core/screenHooks/useLeave';
import { useStoreState } from '../../../core/store/bindings';
import { Spinner } from '../../../core/theme/Spinner';
import { useIsTablet } from '../../../core/utils/dimensions';
import { getPlatform } from '../../../core/utils/platform';
import { noteNewSight } from '../../../host/secondPress';
import type { ScreenPluginProps } from '../../river/types';
import { FtueBottomBar } from './FtueBottomBar';
import { FtueDataSourceManager } from './FtueDataSourceManager';
import { FtueStep } from './FtueStep';
import { FtueTopButton } from './FtueTopButton';
import { log_debug, log_error, log_info } from './ftueLogger';
import type { FtueDataSourceItem } from './prepareDataSource';
import { sendEvent } from './sendEvent';
import { getLocalizations, getStyles } from './settings';

/**
 * Shared by all mounts of this screen, so the session is counted once per start of the app.
 */
const manager = FtueDataSourceManager.getInstance();

type Props = Partial<HookScreenProps> & Pick<ScreenPluginProps, 'screenId'>;

/** Shows a few steps: to new visitors before the requested screen, or always if it is opened as a screen. */
export function FtueScreen({ callback, payload, hookPlugin, ...props }: Props) {
  // A hook brings its own screen id, which takes precedence over the id of an opened screen.
  const screenId = hookPlugin?.screen_id ?? props.screenId ?? '';
  const rivers = useStoreState((state) => state.rivers);
  const river = rivers[screenId];
  // Styles and texts are taken at the first render; later changes in the store do not reach steps
  // that are already running.
  const [screenStyles] = useState(() => getStyles(river?.styles));
  const [screenLocalizations] = useState(() => getLocalizations(river?.localizations));
  const [step, setStep] = useState<FtueDataSourceItem | null>(null);
  // A ref keeps its value when the effects run again, so a screen that is shown again does not
  // prepare the steps anew and lose its place.
  const hasStarted = useRef(false);
  // Set by the first Close or Sign Up, so that a second press before the screen has gone cannot
  // finish twice.
  const isOver = useRef(false);
  const content = useRef<FocusNode>(null);
  const topButton = useRef<FocusNode>(null);
  const controls = useRef<FocusNode>(null);
  const padding = usePadding();

  const leave = useLeave({ callback, payload });
  /** `followUp` runs after the requested screen has opened, or after these steps have closed. */
  const end = (given: HookPayload, followUp?: () => void) => {
    if (callback) return callback({ success: true, error: null, payload: given, callback: followUp });
    leave();
    followUp?.();
  };

  // also runs when this screen is shown again after it was left: its buttons must work again
  useEffect(() => {
    isOver.current = false;
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the steps start only once
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;

    async function start() {
      const general = river?.general ?? {};
      log_debug('setupEnvironment: Starting Hook', { screenLocalizations, general, screenStyles });
      // This has to complete first, because it sets the version and session that
      // `needsToPresentPlugin` compares.
      await manager.prepareData(general, rivers, screenId);
      const isPresented = !callback || (await manager.needsToPresentPlugin());
      log_info(`setupEnvironment: plugin will be presented: ${isPresented}`);

      if (isPresented) {
        // Marking must follow the decision: for a sequence that shows once it stores the version
        // as seen, and the question above would then be answered with no.
        manager.markFinishedIfNeeded();
        setStep(manager.getDataSource());
      } else {
        log_debug('setupEnvironment: Hook finished task, no need to present');
        end(payload);
      }
    }
    start().catch((error: Error) => {
      log_error(`setupEnvironment: Hook finished with error: ${error.message}`);
      // an error here must not keep the visitor from the requested screen
      end(payload);
    });
  }, []);

  // `step` also stays null when nothing is presented, so the spinner remains until this screen is
  // left.
  if (!step) {
    return (
      <View style={[layout.screen, layout.waiting, { backgroundColor: screenStyles.background_color }]}>
        <Spinner size="large" color={screenStyles.indicator_color} />
      </View>
    );
  }

  // `step` belongs to the current render, while the index comes from the manager at the time of
  // the call. After a move from the first step to the second, the label names the first step and
  // the value is 1.
  const report = (action: Parameters<typeof sendEvent>[0]['action']) =>
    sendEvent({ action, label: step.river.name, value: String(manager.getCurrentScreenIndex()) });

  const move = (action: 'Back' | 'Next') => {
    const next = action === 'Back' ? manager.previousDataSource() : manager.nextDataSource();
    // Null means that the manager has not moved, so there is nothing to report or redraw.
    if (!next) return;
    report(action);
    const new_data_source_index = manager.getCurrentScreenIndex();
    log_debug(`on${action}: to index: ${new_data_source_index}, screenId: ${next.screenId}`, {
      new_data_source_index,
      new_screen_id: next.screenId,
      data_source: action === 'Back' ? next : step,
    });
    setStep(next);
    noteNewSight();
  };
  const finish = (action: 'Close' | 'Sign Up', followUp?: () => void) => {
    if (isOver.current) return;
    isOver.current = true;
    manager.finishScreen();
    report(action);
    const isClosed = action === 'Close';
    log_debug(`on${isClosed ? 'Close' : 'SignUp'}: hook finished task with success`, { data_source: step });
    // Only Close passes the payload through `markToSkip`; Sign Up hands it on unchanged.
    end(isClosed ? markToSkip(payload) : payload, followUp);
  };
  // Read from the manager on each render. It stays current because every successful move sets
  // another step object, which renders this screen again.
  const isLastScreen = manager.isLastScreenIndex();
  // On the last step `followUp` is handed to `finish`, to run once the steps are over. On an
  // earlier step it runs right after the move.
  const goOn = (followUp?: () => void) => {
    if (isLastScreen) return finish('Close', followUp);
    move('Next');
    followUp?.();
  };

  const controlProps = {
    data: step,
    screenStyles,
    screenLocalizations,
    isFirstScreen: manager.isFirstScreenIndex(),
    isLastScreen,
    onBack: () => move('Back'),
    // Next and Close share one handler, since `goOn` itself checks for the last step.
    onNext: () => goOn(),
    onClose: () => goOn(),
    onSignUp: () => finish('Sign Up'),
  };
  // Success in a step's own content moves on even if `flowBlocker` disables the button in the bar.
  // After a failure the step stays.
  const answerStep = ({ success, error, callback: followUp }: HookCallbackPayload) => {
    log_debug(
      `screenCallBack: screen callback called ${success}, error; ${(error as Error | undefined)?.message}`,
      { data_source: step, success, error },
    );
    if (success) goOn(followUp);
  };
  // The key gives each step a fresh `StepAboveBar`, so no state carries over from the step before.
  // The bar is not the preferred focus of a flow blocker, whose button to go on is disabled. A
  // refused flow blocker calls `leave` directly, so `finishScreen` does not run and the steps are
  // not recorded as completed.
  return (
    <View style={[layout.screen, padding, { backgroundColor: screenStyles.background_color }]}>
      <FocusableGroup preferredFocus>
        <FocusableGroup ref={content} nextFocusUp={topButton} nextFocusDown={controls}>
          <StepAboveBar
            key={step.screenId}
            step={step}
            callback={answerStep}
            // nothing else could lead away from this step
            onRefused={() => step.flowBlocker && leave()}
          />
        </FocusableGroup>
        <FocusableGroup ref={topButton} nextFocusDown={content}>
          <FtueTopButton {...controlProps} />
        </FocusableGroup>
        <FocusableGroup horizontal ref={controls} nextFocusUp={content} preferredFocus={!step.flowBlocker}>
          <FtueBottomBar {...controlProps} />
        </FocusableGroup>
      </FocusableGroup>
    </View>
  );
}

/** A step leaves no room for a docked film, because the bar below it already does. */
const StepAboveBar = DockedFilmContext.withProvider(FtueStep);

const isAndroid = getPlatform() === 'android';

/** Android tablets already leave room for the status bar. */
function usePadding() {
  // `useIsTablet` stands first in the condition so that it runs on every render, as hooks must. An
  // Android tablet gets 24 at the bottom and no top padding; other devices get the top inset, for
  // example 47.
  const { top } = useSafeAreaInsets();
  return useIsTablet() && isAndroid ? { paddingBottom: 24 } : { paddingTop: top };
}

const layout = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { alignItems: 'center', justifyContent: 'center' },
});
