using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Draws everything that <see cref="Picture"/> lists. First it writes down where all things are and what each view sees of
/// them, and brings that to the card at once; then the sun, the cameras that draw textures, and those of the screen take their turn.
/// </summary>
sealed unsafe class Renderer
{
    /// <summary>What each grade of quality, from 0 on, may spend: pixels to shade, and points of the sun's maps.</summary>
    static readonly (float Pixels, int SunPoints, int NearPoints)[] grades =
        [(.5e6f, 1024, 512), (1.2e6f, 2048, 1024), (3.7e6f, 3072, 1024)];

    static readonly Daylight noon = new();      // where a place brings no light of its own

    readonly int grade = Picture.Quality;
    readonly CardList<Vector4> things = new(GL_RGBA32F);
    readonly CardList<(int Pose, int Look)> order = new(GL_RG32I);
    readonly List<Sight> sights = [];
    readonly SunMap sun = new();
    readonly Lens lens = new();
    readonly int grain = Grain.Make(), nothing = Gl.One(Gl.GenVertexArrays);
    readonly Shader sky = new("full.vert", "sky.frag"), shadow = new("toy.vert", "shadow.frag", "SHADOW");

    Daylight light = noon;
    float now;

    /// <summary>What the last picture took, all views together.</summary>
    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    public Renderer()
    {
        Gl.Enable(GL_CULL_FACE);
        Gl.DepthFunc(GL_LEQUAL);
    }

    /// <summary>Takes down where everything is at this step; needed in every step whose pictures lie between two.</summary>
    public void Remember()
    {
        foreach (var camera in Picture.Cameras) Sight.Of(camera).Remember();
        foreach (var mesh in Picture.Meshes) Thing.Of(mesh).Remember();
    }

    /// <summary>Draws a picture into a place of the window, k of the way from the last step to this one.</summary>
    public void Draw(int x, int y, int width, int height, float k)
    {
        Remember();
        (Draws, Triangles) = (0, 0);
        light = Picture.Daylight ?? noon;
        now = Time.Now - (1 - k) * Time.Step;
        things.Clear();
        order.Clear();
        foreach (var mesh in Picture.Meshes) Write(Thing.Of(mesh), k);
        PlanSun();
        PlanSights(k, height);
        things.Upload();
        order.Upload();

        Gl.Enable(GL_DEPTH_TEST);
        Gl.Disable(GL_BLEND);
        DrawSun(sun);
        foreach (var sight in sights) if (sight.Shade != null) DrawSun(sight.Shade);
        float scale = Math.Clamp(MathF.Sqrt(grades[grade].Pixels / width / height), .5f, 2);
        lens.Begin((int)(width * scale), (int)(height * scale));
        foreach (var sight in sights) DrawSight(sight);
        lens.Finish(light, x, y, width, height);
    }

    // ---------------------------------------------------------------- planning

    void Write(Thing thing, float k)
    {
        if (thing.Model == null) return;
        thing.WritePose(things, k);
        thing.Look = things.Count;
        var paint = thing.Mesh.Paint;
        things.Add(paint is { } p ? new(p.R, p.G, p.B, 1) : default);
        things.Add(Vector4.One);
        things.Add(new(1, 0, 1, 0));
    }

    void PlanSun()
    {
        sun.Begin(light, light.ShadowCentre, light.ShadowSize, grades[grade].SunPoints);
        foreach (var mesh in Picture.Meshes) Cast(mesh, sun.View);
        sun.View.Finish(order);
    }

    void Cast(Mesh mesh, View view)
    {
        var thing = Thing.Of(mesh);
        if (thing.Model != null && mesh.Shadow) view.Add(thing, Way.Of(""), thing.Look, blends: false, coarse: true);
    }

    void PlanSights(float k, int lines)
    {
        sights.Clear();
        foreach (var camera in Picture.Cameras) if (camera.Target == null) sights.Add(Sight.Of(camera));
        sights.Sort(static (a, b) => a.Camera.Order.CompareTo(b.Camera.Order));
        foreach (var sight in sights)
        {
            sight.Begin(k, lines);
            foreach (var mesh in Picture.Meshes)
            {
                var thing = Thing.Of(mesh);
                if (thing.Model == null || (sight.Camera.Mask >> mesh.Node.Layer & 1) == 0) continue;
                sight.View.Add(thing, Way.Of(""), thing.Look, blends: false, coarse: grade == 0);
            }
            sight.View.Finish(order);
        }
    }

    // ---------------------------------------------------------------- drawing

    void DrawSun(SunMap map)
    {
        map.Depths.Use(grades[grade].SunPoints, grades[grade].SunPoints);
        Gl.Clear(GL_DEPTH_BUFFER_BIT);
        Gl.CullFace(GL_FRONT);                  // the far sides of things: what faces the sun then never shades itself
        shadow.Use();
        SetPlaces(shadow, map.View);
        DrawAll(map.View.Solid, map.View.FirstSolid, shadow);
        DrawAll(map.View.Clear, map.View.FirstClear, shadow);
        Gl.CullFace(GL_BACK);
    }

    void DrawSight(Sight sight)
    {
        if (sight.Camera.Backdrop == Backdrop.Colour)
        {
            var c = sight.Camera.Colour;
            Gl.ClearColor(MathF.Pow(c.R, 2.2f), MathF.Pow(c.G, 2.2f), MathF.Pow(c.B, 2.2f), 0);
            Gl.Clear(GL_COLOR_BUFFER_BIT);
        }
        Gl.Clear(GL_DEPTH_BUFFER_BIT);
        DrawToys(sight, sight.View.Solid, sight.View.FirstSolid);
        if (sight.Camera.Backdrop == Backdrop.Sky) DrawSky(sight);
        if (sight.View.Clear.IsEmpty) return;
        Gl.Enable(GL_BLEND);
        Gl.BlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ZERO, GL_ONE);
        Gl.DepthMask(0);
        DrawToys(sight, sight.View.Clear, sight.View.FirstClear);
        Gl.DepthMask(1);
        Gl.Disable(GL_BLEND);
    }

    void DrawSky(Sight sight)
    {
        sky.Use();
        SetLight(sky, sight);
        sky.Set("ahead", sight.Ahead);
        sky.Set("right", sight.Right);
        sky.Set("up", sight.Up);
        Gl.BindVertexArray(nothing);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
    }

    void DrawToys(Sight sight, ReadOnlySpan<Draw> draws, int first)
    {
        for (int i = 0; i < draws.Length;)
        {
            var way = draws[i].Way;
            int end = i + 1;
            while (end < draws.Length && draws[end].Way == way) end++;
            var shader = way.Shader(grade, direct: false);
            shader.Use();
            SetPlaces(shader, sight.View);
            SetLight(shader, sight);
            var map = sight.Shade ?? sun;
            shader.Set("toShadow", map.View.ToPicture);
            shader.Set("texel", map.Texel);
            shader.Set("focus", new Vector3(light.FocusNear, light.FocusFar, light.Blur));
            shader.SetTexture("noiseMap", grain);
            shader.SetTexture("shadowMap", map.Depths.Depth);
            DrawAll(draws[i..end], first + i, shader);
            i = end;
        }
    }

    void SetPlaces(Shader shader, View view)
    {
        shader.Set("viewProjection", view.ToPicture);
        shader.Set("wind", new Vector4(Picture.Wind, now));
        shader.SetTexture("things", things.Texture, GL_TEXTURE_BUFFER);
        shader.SetTexture("order", order.Texture, GL_TEXTURE_BUFFER);
    }

    void SetLight(Shader shader, Sight sight)
    {
        shader.Set("eye", sight.At);
        shader.Set("sunDir", Vector3.Normalize(light.Sun));
        shader.Set("sunCol", light.SunColour);
        shader.Set("zenith", light.Zenith);
        shader.Set("horizon", light.Horizon);
        shader.Set("groundCol", light.Ground);
        shader.Set("fogCol", light.FogColour);
        shader.Set("fog", new Vector2(light.FogDensity, light.FogStart));
    }

    void DrawAll(ReadOnlySpan<Draw> draws, int first, Shader shader)
    {
        int place = shader.Place("first"), vertices = 0;
        bool isMirrored = false;
        Gl.FrontFace(GL_CW);                    // the game's space is left-handed
        for (int i = 0; i < draws.Length;)
        {
            ref readonly var draw = ref draws[i];
            int same = 1;
            while (i + same < draws.Length && draw.GoesWith(draws[i + same])) same++;
            if (draw.Model.Vertices != vertices) Gl.BindVertexArray(vertices = draw.Model.Vertices);
            if (draw.Thing.IsMirrored != isMirrored) Gl.FrontFace((isMirrored = draw.Thing.IsMirrored) ? GL_CCW : GL_CW);
            Gl.Uniform1i(place, first + i);
            ref readonly var block = ref draw.Model.Blocks[draw.Block];
            if (block.Glass != 0 && shader != shadow)       // its far side first
            {
                Gl.CullFace(GL_FRONT);
                DrawBlock(block, same);
                Gl.CullFace(GL_BACK);
            }
            DrawBlock(block, same);
            i += same;
        }
        Gl.FrontFace(GL_CW);
    }

    void DrawBlock(in MeshBlock block, int count)
    {
        Gl.DrawElementsInstancedBaseVertex(GL_TRIANGLES, block.Indices, GL_UNSIGNED_SHORT, block.FirstIndex * 2, count, block.FirstVertex);
        Draws++;
        Triangles += block.Indices / 3 * count;
    }
}
