global using System.Numerics;
global using Engine;
global using static Models.Palette;
global using static Models.Solid;
