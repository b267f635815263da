using Engine;
using vettle;

/// <summary>
/// What weather and season bring to a place: the templates that its row names. There is one for each grade of machine, or one for all. It may
/// bring a light of its own.
/// </summary>
public static class Weather
{
    const string Effects = "Prefabs/Effect/";

    public static IEnumerable<Node> Of(FieldShapeDataDefine place, int performance)
    {
        string grade = ((End_Device)performance).ToString().ToLowerInvariant();
        foreach (string name in place.EnvParticleName.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if ((Resources.Load<Node>(Effects + name + grade) ?? Resources.Load<Node>(Effects + name)) is { } template) yield return template;
    }
}
