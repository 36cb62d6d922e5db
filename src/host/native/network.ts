import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import type { ConnectionInfo, NetworkInformation } from '../contract';

export const network: NetworkInformation = {
  addListener: (listener) => NetInfo.addEventListener((state) => listener(withDetails(state))),
};

/** Without a connection the system gives no details, though the report is complete. */
const withDetails = (state: NetInfoState): ConnectionInfo =>
  state.type === NetInfoStateType.none ? { ...state, details: {} } : state;
