import { z } from 'zod';
import { requiredText } from '@/core/forms/rules';
import type { FileToUpload } from '../attachments/attachments';

export const commentSchema = z.object({
  body: requiredText('tickets:addTicket.comment'),
  files: z.custom<FileToUpload[]>(),
});

/** A ticket consists of a subject and its first comment. */
export const ticketSchema = commentSchema.extend({ subject: requiredText('tickets:addTicket.title') });
