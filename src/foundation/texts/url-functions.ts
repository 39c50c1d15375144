import { remember } from '../remember';

/** "example.com", or "example.co.uk" for hosts under ".co.uk". */
export const getDomain = (address: string | null | undefined) => findDomain(address ?? '');

const findDomain = remember((address) => {
  const host = /:\/\/(?:www\d?\.)?(.[^/:]+)/i.exec(address)?.[1] ?? '';
  const labels = host.split('.');
  return labels.slice(/\.co\.uk/i.test(host) ? -3 : -2).join('.');
});

/**
 * A short name for a site: its host without scheme, user, "www", one leading sub-domain and the last label. An at sign
 * in the path isn't a user's, or any page could pass for another site.
 */
export function getDomainName(address: string) {
  const host = /^(?:https?:\/\/)?(?:[^@/\n]*@)?(?:www\.)?([^:/?=\n]+)/i.exec(address)?.[1] ?? '';
  const name = host.replace(/^[^.]+\.(?=.+\..)/, '');
  return name.includes('.') ? name.slice(0, name.lastIndexOf('.')) : name;
}

/** The path of a link with exactly three segments and a closing slash, as ["", first, second, third, ""]; else []. */
export function breakDownDeeplink(link: string): string[] {
  const address = link.replace(/^.*?:\/\//gm, '');
  const pieces = address.includes('/') ? address.slice(address.indexOf('/')).split('/') : [];
  return pieces.length === 5 && pieces[4] === '' ? pieces : [];
}

/** A server that fails may still have the picture; only a missing one or no reply counts as absent. */
export async function checkImageURL(address: string) {
  try {
    return (await fetch(address)).status !== 404;
  } catch {
    return false;
  }
}
