import { crashReportsUrl } from '../../config/settings';
import { http } from '../../core/utils/http';
import { addUncaughtErrorListener } from '../../host/device/uncaughtErrors';

let installed = false;

/** Reports the app's uncaught errors. This begins with the first requested feed. */
export function installCrashReporter(release: string): void {
  if (installed) return;
  installed = true;
  addUncaughtErrorListener((error) => {
    const { message = String(error), stack } = (error ?? {}) as Partial<Error>;
    http.post(crashReportsUrl, { release, message, stack }).catch(() => {
      // a report that fails must not cause another uncaught error
    });
  });
}
