// What moves on the friends' stage: fragments on their way, a piece that takes its colour, the feast.
#load "stage.csx"
Node Fly(int slot, string picture)
{
    var item = S("modelTrans/goPrefabItem").Instantiate(S("modelTrans"));
    item.Shown = true;
    item.Find("icon")!.Get<Image>()!.Sprite = Picture("mate/" + picture);
    return item;
}
void Effect(string name) => Resources.Load<Node>("Prefabs/GameMate/" + name)!.Instantiate(mount);

// Three pieces get fragments at once; they leave one after another in this picture, together in the game.
Show("Bunny", [16, 9, 12, 3]);
Step(.6);
var late = Fly(3, "bunny-slippers");
late.LocalPosition = new(60, -70, 0);
var fresh = Fly(1, "bunny-overall");
fresh.LocalPosition = new(-56, 34, 0);
fresh.Get<ClipPlayer>()!.Play("GameMatePanelItemAppear");
Step(.25);
late.LocalPosition = new(178, -30, 0);
late.LocalAngles = new(0, 0, -14);
var landed = Fly(2, "bunny-paws");
landed.Position = slots[2].Find("icon")!.Position;
landed.Get<ClipPlayer>()!.Play("GameMatePanelItemLight");
Step(.1);
Shot("friends-fragments");
foreach (var item in new[] { late, fresh, landed }) item.DestroyNow();

// The overall is whole: its colour rises.
Show("Bunny", [16, 16, 12, 3]);
var overall = mate.Find("overall")!.Get<Mesh>()!;
overall.Material = bare.Copy();
Step(.5);
mate.Get<Machine>()!.Trigger("look");
Effect("Painted");
for (int i = 0; i <= 42; i++)
{
    overall.Material.Values["_Amount"] = new(i / 42f);
    Step(1 / 60.0);
    if (i == 16) Shot("friends-colour");
}
overall.Material = new();
Step(.2);
Shot("friends-look");

// The last piece came.
Show("Bunny", [16, 16, 16, 16], "own");
Step(.4);
mate.Get<Machine>()!.Trigger("feast");
Step(1.3);
Effect("Feast");                            // in the game at once; for the picture with her second leap
Step(.42);
Shot("friends-feast");
Show("Bunny", [16, 16, 16, 16], "along");
Step(.4);
mate.Get<Machine>()!.Trigger("along");
Step(.75);
Shot("friends-bow");
