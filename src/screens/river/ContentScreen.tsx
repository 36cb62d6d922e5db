import { componentsLogger } from '../../core/utils/logger';

const logger = componentsLogger.addSubsystem('unknown-component');

const MESSAGE = "Content wasn't resolved properly - please check your datasource";

/** Opens for an entry whose type has no screen. It throws, so that the app's error screen appears. */
export function ContentScreen(props: object): never {
  logger.warning({ message: MESSAGE, data: props });
  throw new Error(MESSAGE);
}
