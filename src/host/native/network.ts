import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import type { ConnectionInfo, NetworkInformation } from '../contract';

export const network: NetworkInformation = {
  addListener: (listener) => NetInfo.addEventListener((state) => listener(withDetails(state))),
};

/** Adds `details` to offline reports, which lack them: the app ignores reports without details. */
const withDetails = (state: NetInfoState): ConnectionInfo =>
  state.type === NetInfoStateType.none ? { ...state, details: {} } : state;
