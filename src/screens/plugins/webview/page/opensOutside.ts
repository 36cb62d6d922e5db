import { isEmptyOrNil } from '../../../../core/utils/empty';

interface LoadRequest {
  readonly url: string;
  readonly navigationType: string;
  readonly platform: string;
  readonly hasNavBar: boolean;
  readonly currentPageUrl: string;
  /** The address that the web view requested first. */
  readonly initialUrl: string;
}

/** Without a nav bar the user could not return from a second page, so the system's browser opens it. */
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
