// Every way to draw a surface, side by side; a model before one canvas and behind another.
using System.Numerics;

Hall.Open();
Scenes.Load("Shading");
Step(.1);

Mesh Toy(int place) => Find<Mesh>($"row/toy{place}")!;
Toy(2).OwnMaterial().Keywords.Add("GRAY_ON");
Expect(!Toy(1).Material.Keywords.Contains("GRAY_ON"), "a material of one's own leaves the shared one alone");
Toy(3).OwnMaterial().Values["_Color"] = new(1, 1, 1, .4f);
Toy(4).OwnMaterial().Values["_MainTexInt"] = new(1.6f);
Toy(5).Over.Add(new() { Shader = "ForceField", Values = { ["_Color"] = new(.3f, .8f, 1, 1), ["_Amount"] = new(.25f) } });
Toy(6).Over.Add(new() { Shader = "Outline", Values = { ["_Color"] = new(1, .8f, .2f, 1), ["_Amount"] = new(.12f) } });
Toy(7).Material = new() { Shader = "Hologram", Values = { ["_Color"] = new(.3f, .7f, 1, 1) } };
Toy(8).Material = new() { Shader = "Cartoon" };
Step(.4);
Shot("shading");
