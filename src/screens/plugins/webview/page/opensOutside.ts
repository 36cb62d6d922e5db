import { isEmptyOrNil } from '../../../../core/utils/empty';

interface LoadRequest {
  readonly url: string;
  readonly navigationType: string;
  readonly platform: string;
  readonly hasNavBar: boolean;
  readonly currentPageUrl: string;
  /** The first address that was asked for. */
  readonly initialUrl: string;
}

/** Without a nav bar there is no way back from a further page, so the system's browser takes it. */
export function opensOutside({
  url,
  navigationType,
  platform,
  hasNavBar,
  currentPageUrl,
  initialUrl,
}: LoadRequest): boolean {
  if (!/^(https?|about):/i.test(url)) return true;
  if (hasNavBar) return false;
  if (platform === 'android') return !isEmptyOrNil(currentPageUrl) && url !== initialUrl;
  return platform === 'ios' && navigationType === 'click';
}
