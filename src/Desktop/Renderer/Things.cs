using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>All models of one picture, and the numbers by which the card knows them: where their parts are and how they look.</summary>
sealed class Things
{
    const float FadeHeight = 60, Faintest = .5f;        // units above the ground over which a shadow fades, and what it loses at most

    readonly List<Thing> all = [];
    readonly CardList<Vector4> numbers = new(GL_RGBA32F);
    readonly CardList<(int Pose, int Look)> order = new(GL_RG32I);

    Vector3 around, baked;
    float season;                               // 1 when the light does more to scenery than shine

    /// <summary>Changes with whatever scenery looks like, and where it is.</summary>
    public int StillMark { get; private set; }

    /// <summary>Changes with whatever is sent to the card.</summary>
    public int Mark => HashCode.Combine(numbers.Mark, order.Mark);

    public ReadOnlySpan<Thing> All => CollectionsMarshal.AsSpan(all);

    /// <summary>Takes in everything that is shown, k of the way from the last step to this one.</summary>
    public void Begin(Daylight light, float k)
    {
        (around, baked, season) = (light.Around, light.Baked, light.Season ? 1 : 0);
        all.Clear();
        numbers.Clear();
        order.Clear();
        StillMark = 0;
        foreach (var mesh in Picture.Meshes) if (MeshThing.Of(mesh) is { Model: not null } thing) Add(thing, k);
        foreach (var system in Picture.Particles) if (system.Model != "" && CardModel.Of(system.Model) is { } model) Add(system, model, k);
    }

    void Add(MeshThing thing, float k)
    {
        var mesh = thing.Mesh;
        thing.Put(k, numbers);
        thing.Way = mesh.Shows == null ? Way.Of(mesh.Material.Shader) : Way.Eyepiece;
        thing.IsClear = (mesh.Paint?.A ?? 1) * mesh.Material.Value("_Color", Vector4.One).W < .996f;
        thing.Look = AddLook(mesh.Material, mesh.Paint, mesh.Still ? baked : AroundAt(thing.Centre), Thin(thing), mesh.Still || mesh.Season ? season : 0);
        if (mesh.Shows != null) numbers[thing.Look] = new(thing.Centre, thing.Radius / MathF.Sqrt(2));     // a flat mesh: half its width
        all.Add(thing);
        if (!mesh.Still) return;
        var mark = new HashCode();
        mark.Add((StillMark, mesh.Node.Id));
        mark.AddBytes(MemoryMarshal.AsBytes(numbers.From(thing.Pose)));
        StillMark = mark.ToHashCode();
    }

    void Add(Particles system, CardModel model, float k)
    {
        var things = (List<Thing>)(system.Drawn ??= new List<Thing>());         // kept for the next picture
        var frame = system.Frame;
        bool isScrap = system.Facing == Facing.Free;
        int used = 0;
        foreach (ref readonly var p in system.Live)
        {
            if (used == things.Count) things.Add(new(model));
            var thing = things[used++];
            var at = p.At - p.Speed * (1 - k) * Time.Step;
            thing.Way = isScrap ? Way.Scrap : Way.Toy;
            float size = isScrap ? Bits.AtMost(p.Size, Nearest(Vector3.Transform(at, frame))) : p.Size;
            var place = Matrix4x4.CreateFromAxisAngle(p.Axis, p.Turn * Angles.Degree) * Matrix4x4.CreateScale(size);
            place.Translation = at;
            thing.Node = system.Node;
            thing.Put(place * frame, numbers);
            thing.IsClear = p.Colour.A < .996f;
            thing.Look = AddLook(null, p.Colour, around);
            all.Add(thing);
        }
    }

    /// <summary>How far away the next eye is.</summary>
    static float Nearest(Vector3 place)
    {
        float nearest = float.MaxValue;
        foreach (var camera in Picture.Cameras)
            if (camera is { Target: null, Orthographic: false }) nearest = MathF.Min(nearest, Vector3.Distance(camera.Node.Position, place));
        return nearest;
    }

    /// <summary>What colours the baked light there: a little stage keeps its own, wherever it is shown.</summary>
    Vector3 AroundAt(Vector3 place)
    {
        foreach (var camera in Picture.Cameras) if (camera.IsOnStage(place)) return camera.OwnLight!.Around;
        return around;
    }

    /// <summary>How much light its shadow lets through: some more when it has risen above the height that its material tells.</summary>
    static float Thin(MeshThing thing)
    {
        var material = thing.Mesh.Material;
        float dense = material.Value("_ShadowColor", Vector4.One).W;
        if (!material.Keywords.Contains("_FadeByHeight")) return 1 - dense;
        float above = thing.Centre.Y - thing.Radius - material.Value("_LightDir").W;
        return 1 - dense * (1 - Math.Clamp(above / FadeHeight, 0, Faintest));
    }

    /// <summary>
    /// Notes a look in four texels: paint; tint and opacity; brightness, greyness, an amount that the way of shading knows, and how
    /// thin its shadow is; what colours the baked light. For a toy the amount says how much it takes of the season.
    /// </summary>
    public int AddLook(Material? material, Color? paint, Vector3 around, float thin = 0, float amount = 0)
    {
        int place = numbers.Count;
        float opacity = paint?.A ?? 1;
        numbers.Add(paint is { } p ? new(p.R, p.G, p.B, 1) : default);
        if (material == null || material.Values.Count == 0 && material.Keywords.Count == 0)
        {
            numbers.Add(new(1, 1, 1, opacity));
            numbers.Add(new(1, 0, amount, thin));
            numbers.Add(new(around, 1));
            return place;
        }
        var tint = material.Value("_Color", Vector4.One);
        static float Light(float part) => MathF.Pow(part, 2.2f);
        numbers.Add(new(Light(tint.X), Light(tint.Y), Light(tint.Z), tint.W * opacity));
        numbers.Add(new(material.Value("_MainTexInt", Vector4.One).X, material.Keywords.Contains("GRAY_ON") ? 1 : 0, material.Value("_Amount", new(amount)).X, thin));
        numbers.Add(new(around * material.Value("_LightProbeInt", Vector4.One).X, 1));
        return place;
    }

    /// <summary>Brings a view into order, and notes for the card what it shows.</summary>
    public void List(View view) => view.Finish(order);

    public void Upload()
    {
        numbers.Upload();
        order.Upload();
    }

    public void Set(Shader shader)
    {
        shader.SetTexture("things", numbers.Texture, GL_TEXTURE_BUFFER);
        shader.SetTexture("order", order.Texture, GL_TEXTURE_BUFFER);
    }
}
