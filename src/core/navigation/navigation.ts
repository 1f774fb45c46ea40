import { routes } from '@/core/config/routes';
import { createStack } from './stack';

export const navigation = createStack(routes.splash);
