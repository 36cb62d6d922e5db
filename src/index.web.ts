import './host/browser/install';
import './app/entry';
