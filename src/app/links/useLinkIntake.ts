import { useEffect } from 'react';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { keepLink } from './keepLink';

/** Takes the link that started the app, those that reach it later and those of pressed push messages. */
export function useLinkIntake(): void {
  useEffect(() => {
    links.initial().then((url) => url && keepLink(url));
    const ends = [links.listen(keepLink), push.onClick(keepLink)];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
