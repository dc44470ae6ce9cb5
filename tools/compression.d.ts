declare module 'compression' {
  import type { Connect } from 'vite';
  export default function compression(): Connect.NextHandleFunction;
}
