using Desktop;
using Engine;

using var window = new Window();
using var speakers = new Speakers();
Loop.Run(window);
App.End();
