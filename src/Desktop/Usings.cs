global using SDL;
global using static Desktop.GlNames;
global using static SDL.SDL3;
