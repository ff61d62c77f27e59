import axios from 'axios';
import { API_URL } from './apiUrl';

/** Hands over an answer of every status; it fails only when none came. */
export const API_INSTANCE = axios.create({ baseURL: API_URL, validateStatus: () => true });
