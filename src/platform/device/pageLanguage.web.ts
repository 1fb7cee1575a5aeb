/** Screen readers pronounce the page by it, and browsers don't offer to translate it. */
export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}
