// What needs none of the rest, and runs while that is still on its way to the page.
import './app/start/askForConfiguration';
import './host/browser/constants';
import './host/browser/fonts';
import './host/browser/offlineAssets';
