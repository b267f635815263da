// Visits the friends with whatever they are to have: #load "stage.csx"
using QVCore;
using vettle;
using vettle.data;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
Core.Player.maxlevel = 3;
UIManager.SetMateOwn(0);
save.SetDollars(3450, "gift");

/// Goes there as from the tab.
void Visit()
{
    Scenes.Load("Game_Mate");
    Step(.1);
}

/// Fragments of each of her pieces. The player has seen them unless they are new.
GameMateDefine Give(string name, int[] have, bool isNew = false)
{
    var mate = tables.GameMate.Find(m => m.name == name)!;
    save.SetMateState(mate.ID, MateState.MateCollecting);
    for (int i = 0; i < have.Length; i++)
    {
        save.AddEquipmentFragments(mate.equipments[i], have[i] - save.GetEquipmentFragments(mate.equipments[i]));
        if (!isNew) save.ReleaseTempFragments(mate.equipments[i]);
    }
    return mate;
}

void Choose(GameMateDefine mate) => Tap(Find("buttonPoint")!.Children[mate.orderNum + 1]);
