import type { ScrollToMiddle } from './scrollToMiddle.types';

/**
 * Compares the places of the list and the item on the page, because react-native-web does not mirror scroll
 * offsets: in right-to-left pages they count from 0 downwards.
 */
export const scrollToMiddle: ScrollToMiddle = (list, { index, animated }) => {
  const scroller: HTMLElement | null = list.getScrollableNode();
  // the item's element also contains the separator, after the item itself
  const item = scroller?.firstElementChild?.children[index]?.firstElementChild;
  if (!scroller || !item) return;
  scroller.scrollBy({ left: middleOf(item) - middleOf(scroller), behavior: animated ? 'smooth' : 'auto' });
};

function middleOf(element: Element): number {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
}
