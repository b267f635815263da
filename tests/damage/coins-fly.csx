// A new player wins his first level and watches his coins fly, until the program ends: MOMENT seconds after his last hit, somewhere in a step.
#load "../levels.csx"
using System.Globalization;
using System.Threading;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
string screens = Directory.CreateDirectory(Path.Combine(Storage.Folder, "more", "Prefabs", "WeaponUpdate")).FullName;
File.WriteAllText(Path.Combine(screens, "WeaponStrengthen.xml"), "<node name=\"workshop\"><Canvas/><Workshop/></node>");
Resources.AddFolder(Path.GetFullPath(Path.Combine(screens, "..", "..")));

var end = new Node("end");
end.Keep();
end.Add(new End { Moment = float.Parse(Environment.GetEnvironmentVariable("MOMENT")!, CultureInfo.InvariantCulture), Kill = Kill });
Tap("splash/enter");
Win(Begin(), 1);
Step(1);
Tap("tally/on");
Home();
switch (Environment.GetEnvironmentVariable("HAND"))
{
    case "1":
        Step(1.2);
        Tap("BtnWeapon");
        Step(.1);
        Expect(World.FindAny<Workshop>() != null, "he stands in the workshop");
        break;
    case "2":
        Step(.4);
        Enter(2);
        break;
}
Step(20);

public sealed class Workshop : Component, IMenuScreen
{
    public UIBookMarkPanel? uiBookMarkPanel { get; set; }
}

public sealed class End : Component
{
    public float Moment;
    public Action Kill = null!;
    float hit;

    protected override void Update()
    {
        if (hit == 0 && World.FindAny<ShootView>()?.mMediator is { isMatchEnd: true }) hit = Time.Now;
        if (hit == 0 || Time.Now < hit + Moment) return;
        Moment = float.MaxValue;
        new Thread(() =>
        {
            Thread.SpinWait(Random.Shared.Next(20000));
            Kill();
        }).Start();
    }
}
