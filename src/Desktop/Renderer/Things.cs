using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>All models of one picture as the card reads them: where their parts are and how they look, written anew each time.</summary>
sealed class Things
{
    readonly CardList<Vector4> numbers = new(GL_RGBA32F);
    readonly CardList<(int Pose, int Look)> order = new(GL_RG32I);
    readonly List<Thing> extra = [];            // one model each for particles that are models
    int extras;

    public void Clear()
    {
        numbers.Clear();
        order.Clear();
        extras = 0;
    }

    /// <summary>Takes a mesh into the picture, k of the way from the last step to this one.</summary>
    public void Put(MeshThing thing, float k)
    {
        thing.Put(k, numbers);
        thing.Look = AddLook(thing.Mesh.Material, thing.Mesh.Paint);
    }

    /// <summary>Takes in a model that belongs to no mesh.</summary>
    public Thing Put(CardModel model, in Matrix4x4 place, Color colour)
    {
        if (extras == extra.Count || extra[extras].Model != model) extra.Insert(extras, new Thing(model));
        var thing = extra[extras++];
        thing.Put([place], numbers);
        thing.Look = AddLook(null, colour);
        return thing;
    }

    /// <summary>Writes a look: paint; tint and opacity; brightness, greyness, strength of the baked light, a value for the way of shading.</summary>
    public int AddLook(Material? material, Color? paint)
    {
        int place = numbers.Count;
        numbers.Add(paint is { } p ? new(p.R, p.G, p.B, 1) : default);
        if (material == null || material.Values.Count == 0 && material.Keywords.Count == 0)
        {
            numbers.Add(new(1, 1, 1, paint?.A ?? 1));
            numbers.Add(new(1, 0, 1, 0));
            return place;
        }
        var tint = material.Value("_Color", Vector4.One);
        numbers.Add(new(Light(tint.X), Light(tint.Y), Light(tint.Z), tint.W * (paint?.A ?? 1)));
        float One(string name, float otherwise) => material.Value(name, new(otherwise)).X;
        numbers.Add(new(One("_MainTexInt", 1), material.Keywords.Contains("GRAY_ON") ? 1 : 0, One("_LightProbeInt", 1), One("_Amount", 0)));
        return place;
    }

    /// <summary>A part of a colour as light.</summary>
    static float Light(float part) => MathF.Pow(part, 2.2f);

    /// <summary>Brings a view into order and notes for the card what it shows.</summary>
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
