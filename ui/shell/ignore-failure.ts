/** For requests whose outcome changes nothing for the page. */
export function ignoreFailure(request: Promise<unknown>): void {
  request.catch(() => {});
}
