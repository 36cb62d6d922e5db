import { UIManager } from 'react-native-web';

type Report = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;

/**
 * Lists measure whatever they draw. The toolkit walks from both elements up to the top of the page for it, which on a
 * deep page takes longer than the drawing. The way from the one to the other is enough.
 */
Object.assign(UIManager, {
  measure: (element: HTMLElement, report: Report) => measureWithin(element.parentElement, element, report),
  measureLayout: (element: HTMLElement, ancestor: HTMLElement, _onFail: unknown, report: Report) =>
    measureWithin(ancestor, element, report),
});

function measureWithin(ancestor: HTMLElement | null, element: HTMLElement, report: Report): void {
  setTimeout(() => {
    if (!ancestor?.isConnected || !element.isConnected) return;
    let { offsetLeft: x, offsetTop: y } = element;
    let parent = element.offsetParent as HTMLElement | null;
    while (parent && parent !== ancestor) {
      x += parent.offsetLeft + parent.clientLeft;
      y += parent.offsetTop + parent.clientTop;
      parent = parent.offsetParent as HTMLElement | null;
    }
    const { left, top } = element.getBoundingClientRect();
    report(x, y, element.offsetWidth, element.offsetHeight, left, top);
  });
}
