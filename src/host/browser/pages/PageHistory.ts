/** The pages that a frame has shown. The browser's own history also contains the screens of the app. */
export class PageHistory {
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
    if (url) this.index += step;
    return url;
  }

  /** Called when the frame has loaded `url`: the same page, the previous page or a new page. */
  add(url: string): void {
    if (this.pages[this.index] === url) return;
    if (this.pages[this.index - 1] === url) {
      this.index -= 1;
      return;
    }
    this.pages = [...this.pages.slice(0, this.index + 1), url];
    this.index += 1;
  }
}
