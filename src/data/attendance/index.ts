export * from './useGetAttendanceV4';
