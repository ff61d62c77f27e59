import axios from 'axios';
import { warn } from '@/core/errors/logError';
import { API_URL } from './apiUrl';

const TITLE = 'Brimora Under Maintenance';
const HEADERS = { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache', Expires: '0' };

/**
 * Requests the root address of the backend, without the headers and rules of the session. If no address is
 * configured, nothing can work, so this counts as maintenance.
 */
export async function checkMaintenance(): Promise<boolean> {
  if (!API_URL) return true;
  try {
    const { data } = await axios.get<string>(API_URL, { headers: HEADERS, responseType: 'text' });
    const [, title = ''] = /<title>(.*?)<\/title>/i.exec(data) ?? [];
    return title.includes(TITLE);
  } catch (error) {
    warn('Error checking maintenance status:', error);
    return false;
  }
}
