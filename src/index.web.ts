import './host/browser/install';
import './host/browser/fonts';
import './app/entry';
