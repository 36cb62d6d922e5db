import { deviceInformationUrl } from '../config/settings';
import { http } from '../core/utils/http';

/** Short, because the app's start and the first feeds wait for this request. */
const TIMEOUT = 3000;

/** Loads a token that tells the feed services about the device, for example its country. */
export async function loadDeviceToken(): Promise<string | undefined> {
  const { data } = await http.get<{ jwt?: string }>(deviceInformationUrl, { timeout: TIMEOUT });
  return data?.jwt;
}
