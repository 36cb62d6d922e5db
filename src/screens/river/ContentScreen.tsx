import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('unknown-component');

const MESSAGE = "Content wasn't resolved properly - please check your datasource";

/** The screen of an entry that no screen type fits: it hands over to the app's error screen. */
export function ContentScreen(props: object): never {
  logger.warning({ message: MESSAGE, data: props });
  throw new Error(MESSAGE);
}
