import { processError } from '@/core/utils';
import { links } from '@/platform/links';

export const openOutside = (address: string) => links.open(address).catch(processError);
