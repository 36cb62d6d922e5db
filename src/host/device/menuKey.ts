import { TVEventControl } from 'react-native';

/** An Apple TV's Menu key closes the app unless the app claims the key. Other systems need no claim. */
export const claimMenuKey = (isClaimed: boolean): void =>
  isClaimed ? TVEventControl.enableTVMenuKey() : TVEventControl.disableTVMenuKey();
