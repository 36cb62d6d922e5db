import './app/start/askForConfiguration';
import './host/browser/install';
import './host/browser/fonts';
import './app/entry';
