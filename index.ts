import { registerRootComponent } from 'expo';
import { Entry } from '@/root/Entry';

registerRootComponent(Entry);
