// The four guns with a crank: in the player's hands, at rest and while they fire, and on show.
#load "stage.csx"
string place = Environment.GetEnvironmentVariable("PLACE") ?? "Places/shift-late";
Resources.Load<Node>(place)!.Instantiate();
var eye = new Node("eye") { Tag = "MainCamera", LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0) };
eye.Add(new Camera { Mask = ~Layers.Mask(["Weapon"]) });
var near = new Node("gun camera", eye); near.Add(new Camera { Mask = Layers.Mask(["Weapon"]), Order = 1, Backdrop = Backdrop.Depth, Near = .2f, Far = 30 });
foreach (string gun in new[] { "pepper-mill", "barrel-organ", "sewing-machine", "fire-pump" })
{
    var weapon = Resources.Load<Node>("Prefabs/Weapons/" + gun)!.Instantiate();
    weapon.SetParent(eye, false);
    (weapon.LocalPosition, weapon.LocalScale) = (new(0, -8.5f, 1.6f), new(5));
    Step(.3);
    Shot(gun + "-rest");
    var machine = weapon.Get<Machine>()!;
    machine.Trigger("Ready"); Step(.1); machine.Trigger("Aim"); Step(.3);
    foreach (var p in weapon.GetAll<ClipPlayer>().Where(p => p.Node != weapon)) p.Play(p.States[0].Name);
    var flash = Resources.Load<Node>(weapon.FindDeep("muzzle") is { } m && gun switch { "pepper-mill" => "pepper", "barrel-organ" => "notes", "sewing-machine" => "threads", _ => "splash" } is var f ? "Prefabs/Effect/muzzle-" + f : "")!;
    Step(.17);
    for (int i = 0; i < 5; i++)
    {
        machine.Trigger("Fire");
        var at = weapon.FindDeep("muzzle")!;
        var one = flash.Instantiate(); (one.Position, one.Rotation) = (at.Position, at.Rotation); one.PlayEffects();
        Step(i == 4 ? .034 : .125);
    }
    Shot(gun + "-fires");
    foreach (var p in weapon.GetAll<ClipPlayer>()) p.Stop();
    Step(.3);
    machine.Trigger("Fill"); Step(.72);
    Shot(gun + "-fills");
    weapon.DestroyNow();
}
