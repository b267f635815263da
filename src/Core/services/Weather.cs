using Engine;
using vettle;

/// <summary>
/// What weather and season bring to a place: the templates that its row names. There is one for each grade of machine, or one for all. It may
/// bring a light of its own, and patterns: a hidden child appears at every spot that the place has for its name. Several of one name take turns.
/// </summary>
public static class Weather
{
    const string Effects = "Prefabs/Effect/", Spots = "Prefabs/Spots/";

    public static List<Node> Bring(FieldShapeDataDefine place, int performance, Node? parent)
    {
        string grade = ((End_Device)performance).ToString().ToLowerInvariant();
        var brought = new List<Node>();
        foreach (string name in place.EnvParticleName.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            if ((Resources.Load<Node>(Effects + name + grade) ?? Resources.Load<Node>(Effects + name)) is not { } template) continue;
            brought.Add(template.Instantiate(parent));
            foreach (var patterns in template.Children.Where(static c => !c.Shown).GroupBy(static c => c.Name))
                Repeat([.. patterns], Resources.Load<Node>(Spots + place.ResourceName), brought[^1]);
        }
        return brought;
    }

    static void Repeat(Node[] patterns, Node? spots, Node parent)
    {
        int used = 0;
        foreach (var spot in spots?.Children ?? [])
        {
            if (spot.Name != patterns[0].Name) continue;
            var thing = patterns[used++ % patterns.Length].Instantiate(parent);
            (thing.LocalPosition, thing.LocalRotation, thing.LocalScale) = (spot.LocalPosition, spot.LocalRotation, spot.LocalScale);
            thing.Shown = true;
        }
    }
}
