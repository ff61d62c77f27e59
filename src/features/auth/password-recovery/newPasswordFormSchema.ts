import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { newPassword } from '@/core/forms/rules';

export const newPasswordFormSchema = z.object({ password: newPassword });

export const newPasswordFormResolver = zodResolver(newPasswordFormSchema);
