using Desktop;
using Engine;

using var window = new Window();
Loop.Run(window);
App.End();
