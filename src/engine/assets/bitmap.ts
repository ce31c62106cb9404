/** Asks for a file; an answer that says no is an error, too. */
export async function get(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

export async function fetchBitmap(url: string): Promise<ImageBitmap> {
  return createImageBitmap(await (await get(url)).blob(), { premultiplyAlpha: 'premultiply' });
}
