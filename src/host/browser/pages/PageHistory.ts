/** The pages that a frame has shown. The browser's own history also contains the screens of the app. */
export class PageHistory {
  /** Whether the next page takes the place of the current page, to which Back should not lead. */
  isReplacing = false;
  private pages: readonly string[] = [];
  private index = -1;

  get canGoBack(): boolean {
    return this.index > 0;
  }

  get canGoForward(): boolean {
    return this.index < this.pages.length - 1;
  }

  /** Goes back (-1) or forward (1), and returns the address of that page. */
  move(step: -1 | 1): string | undefined {
    const url = this.pages[this.index + step];
    if (!url) return undefined;
    this.index += step;
    // the server may lead to another page by now, for example after a login
    this.isReplacing = true;
    return url;
  }

  /** Called when the current page has changed its own address. */
  rename(url: string): void {
    this.pages = this.pages.map((page, index) => (index === this.index ? url : page));
  }

  /** Called when a page arrives: the same page, the previous page or a new page. */
  add(url: string): void {
    if (this.isReplacing && this.index >= 0 && this.pages[this.index] !== url) {
      this.pages = this.pages.slice(0, this.index);
      this.index -= 1;
    }
    this.isReplacing = false;
    if (this.pages[this.index] === url) return;
    if (this.pages[this.index - 1] === url) {
      this.index -= 1;
      return;
    }
    this.pages = [...this.pages.slice(0, this.index + 1), url];
    this.index += 1;
  }
}
