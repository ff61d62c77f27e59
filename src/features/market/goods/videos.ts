import { env } from '@/core/env';

const VIDEO_ID = /^[\w-]{11}$/;

/** Returns the part of the video service's address that should be the id. The result may still be invalid. */
function namedInAddress(text: string) {
  try {
    const { hostname, pathname, searchParams } = new URL(text);
    if (hostname.includes(env.VIDEO_HOST) && searchParams.has('v')) return searchParams.get('v');
    return hostname.includes(env.VIDEO_SHORT_HOST) ? pathname.slice(1) : null;
  } catch {
    return null;
  }
}

function foundInText(text: string) {
  const [main, short] = [env.VIDEO_HOST, env.VIDEO_SHORT_HOST].map((host) => host.replace(/\W/g, '\\$&'));
  return new RegExp(`(?:${main}/(?:watch\\?v=|embed/|v/)|${short}/)([\\w-]{11})`).exec(text)?.[1];
}

/** The id becomes part of an address and of the player's page, so only valid ids are returned. */
export function extractVideoId(value: unknown): string | undefined {
  if (typeof value !== 'string') return undefined;
  const text = value.trim();
  const id = namedInAddress(text) ?? foundInText(text) ?? text;
  return VIDEO_ID.test(id) ? id : undefined;
}

export function thumbnailOf(videoId: string) {
  const host = env.VIDEO_THUMBNAIL_HOST;
  return `${host.includes('://') ? host : `https://${host}`}/vi/${videoId}/mqdefault.jpg`;
}
