import { TVEventControl } from 'react-native';

/** The Apple TV's Menu key leaves the app unless that asks for it. Elsewhere the app always hears its back key. */
export const claimMenuKey = (isClaimed: boolean): void =>
  isClaimed ? TVEventControl.enableTVMenuKey() : TVEventControl.disableTVMenuKey();
