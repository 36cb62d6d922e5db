import './first.web';
import './host/browser/install';
import './app/entry';
