import { registerRootComponent } from 'expo';
import { TavioApp } from '@/root/TavioApp';

registerRootComponent(TavioApp);
