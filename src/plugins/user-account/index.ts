/*
 * Registers the account component under the identifier `USER_ACCOUNT`. `UserAccount` is imported
 * inside the loader given to `whenDrawn`, so loading this module does not load the component's
 * views.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { USER_ACCOUNT } from './accountLogger';

const Component = whenDrawn(async () =>
  VettoUIComponent({
    Component: (await import('./UserAccount')).UserAccount,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  }),
);

export default exportPlugin(
  'lumenoUserAccountUiComponent',
  Component,
  'ui_component',
  USER_ACCOUNT,
  PLAIN_ROW,
);
