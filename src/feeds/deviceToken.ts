import { deviceInformationUrl } from '../config/settings';
import { http } from '../core/utils/http';

/** Start-up and the first feeds wait for the answer. */
const TIMEOUT = 3000;

/** What the services know of the device, its country among it, as a token for their feeds. */
export async function loadDeviceToken(): Promise<string | undefined> {
  const { data } = await http.get<{ jwt?: string }>(deviceInformationUrl, { timeout: TIMEOUT });
  return data?.jwt;
}
