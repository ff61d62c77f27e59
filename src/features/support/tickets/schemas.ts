import { z } from 'zod';
import { requiredText } from '@/core/forms/rules';
import type { FileToUpload } from '../attachments/attachments';

export const commentSchema = z.object({
  body: requiredText('tickets:addTicket.comment'),
  files: z.custom<FileToUpload[]>(),
});

/** A ticket is its first comment with a title. */
export const ticketSchema = commentSchema.extend({ subject: requiredText('tickets:addTicket.title') });
