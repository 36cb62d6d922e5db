// Tests run in the browser host, which must stand before any module of the app.
import '../src/host/browser/install';
import { host } from '../src/host/host';

host.log = () => {};
