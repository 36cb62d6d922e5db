import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import type { ConnectionInfo, NetworkInformation } from '../contract';

export const network: NetworkInformation = {
  addListener: (listener) => NetInfo.addEventListener((state) => listener(withDetails(state))),
};

/**
 * Offline reports lack `details`. The app would ignore them, because a report without details is incomplete.
 */
const withDetails = (state: NetInfoState): ConnectionInfo =>
  state.type === NetInfoStateType.none ? { ...state, details: {} } : state;
