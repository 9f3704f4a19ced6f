import { operationType } from '@/store/operation';

export const verifyEmailAddress = operationType<{ email: string }, string>('user/verifyEmail');
