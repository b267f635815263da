// Toys of the attic that end in other ways than those of any level: ./drive tests/showroom/endings.csx --live
#load "battle.csx"
using vettle;

Attic.Open();
TargetDataDefine Toy(int id, string model, float x, float y, int life = 1)
{
    var row = Put(id, model, x, y, 50);
    row.Life = life;
    return row;
}
var (shooter, targets) = Fight("1&2&3&4&5&6", Toy(1, "powder_keg", -13, 0, 3), Toy(2, "thin_ice", -7, 0), Toy(3, "full_carton", -1, 0, 3),
    Toy(4, "odds_and_ends", 5.5f, 0, 9), Toy(5, "vase_that_leaves", 10, 0), Toy(6, "falling_jar", 12, 30));
TargetObject At(int id) => targets.GetAllTargets().Find(t => t.m_targetData.ID == id)!;

// Above them, three that are no targets: a melon that shows itself, and a can and a crate that wait for a press.
T Show<T>(string model, float x, T with) where T : Component
{
    var toy = Resources.Load<Node>($"Prefabs/Targets/{model}")!.Instantiate(targets.Battle.transTarget);
    toy.LocalPosition = new(x, 8, 50);
    return (T)toy.FindDeep("toy")!.Add(with);
}
var melon = Show("fruit_watermelon", -6, new DemoFruit());
var can = Show("can_1", 0, new PressDestroyer { DestroyedPrefab = Resources.Load<Node>("Effects/explosion") });
var crate = Show("full_carton", 6, new ShootFruit());
