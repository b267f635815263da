using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Draws everything that <see cref="Picture"/> lists. First it notes where all things are and what each view sees of them, and
/// brings that to the card at once. Then come the shadows, the cameras that draw textures, the scene of the screen's cameras
/// through the lens, and at last the canvases with what stands before them.
/// </summary>
sealed unsafe class Renderer
{
    /// <summary>What each grade of quality, from 0 on, may spend: pixels to shade, and points of the sun's maps.</summary>
    static readonly (float Pixels, int SunPoints, int OwnPoints)[] grades = [(.5e6f, 2048, 512), (1.2e6f, 2048, 1024), (3.7e6f, 3072, 1024)];

    const int Large = 240;                      // pixels from which on one sees corners in a coarse form
    const int Less = 6;                         // times smaller is what lies around a scope

    static readonly Daylight noon = new();      // where a place brings no light of its own
    static readonly Daylight lamp = new()      // warm all around, so that gold shines
    {
        FogDensity = 0, Vignette = 0, Zenith = new(.75f, .82f, 1), Horizon = new(1.5f, 1.32f, 1.05f), Ground = new(.55f, .42f, .26f),
    };

    readonly Things things = new();
    readonly Bits bits = new();
    readonly Brush brush;
    readonly Thrift thrift = new();
    readonly Painter painter = new();
    readonly SunMap sun = new();
    readonly StillPicture still = new();
    readonly List<SunMap> ownSuns = [];          // cameras come and go, their shadow maps stay
    readonly List<Sight> sights = [], textures = [];
    readonly Queue<(string Name, bool IsSprite)> awaited = [];
    readonly Lens lens = new(direct: false), lensSmall = new(direct: false);
    readonly Lens plain = new(direct: true), plainSmall = new(direct: true), sheet = new(direct: true);

    Daylight light = noon;
    Area at;                                    // of the picture in the window
    int grade, ownSunsUsed;
    int sceneMark, screenMark;                  // of the last picture; 0: not known
    bool isMarked;
    float share;                                // of the grade's pixels

    public Renderer()
    {
        CardModel.Know();
        brush = new(things, bits);
        Picture.Awaited += (name, isSprite) => awaited.Enqueue((name, isSprite));
    }

    /// <summary>What the last picture took, all views together.</summary>
    public (int Draws, int Triangles) Cost => (brush.Draws, brush.Triangles);

    public Action<string>? Passed { get; set; }

    /// <summary>The next picture draws what never moves anew, and its shadows.</summary>
    public void Forget()
    {
        sun.Forget();
        still.Forget();
    }

    /// <summary>Takes down where everything is at this step; needed in every step when pictures lie between two.</summary>
    public void Remember()
    {
        foreach (var camera in Picture.Cameras) Sight.Of(camera).Remember();
        foreach (var mesh in Picture.Meshes) MeshThing.Of(mesh).Remember();
    }

    /// <summary>
    /// Plans a picture for a place of the window, k of the way from the last step to this one: as well as there is time for, or
    /// as well as was asked for.
    /// </summary>
    public void Plan(Area at, float k, bool inTime)
    {
        Remember();
        (this.at, isMarked) = (at, false);
        light = Picture.Daylight ?? noon;
        (grade, share) = inTime ? (Math.Min(Picture.Quality, thrift.Grade), thrift.Share) : (Picture.Quality, 1);
        brush.Begin(grade, World.Cover == null ? Time.Now - (1 - k) * Time.Step : Time.Now);
        painter.Begin(k);
        Plan(k);
    }

    /// <summary>The planned picture would be the same as the last one.</summary>
    public bool IsSame()
    {
        isMarked = true;
        var mark = new HashCode();
        mark.Add((at, grade, share, light.Mark, light.Vignette, things.Mark, bits.Mark));
        if (Picture.Wind != default || light.Shimmer > 0 || sights.Exists(Streams) || textures.Exists(Streams)) mark.Add(Time.Now);
        foreach (var sight in sights) mark.Add((sight.Layers[0].ToPicture, sight.Veil, sight.Camera.Backdrop, sight.Camera.Colour));
        foreach (var sight in textures) mark.Add((sight.Layers[0].ToPicture, sight.Veil));
        int last = sceneMark;
        sceneMark = mark.ToHashCode();
        if (last != sceneMark)
        {
            screenMark = 0;                     // nobody looked at the screens
            return false;
        }
        last = screenMark;
        painter.BeginLooking();
        foreach (var canvas in Canvas.Stack())
            painter.Paint(canvas, canvas.Eye == null ? Screen : Sight.Of(canvas.Eye).Layers[0].ToPicture, at.Height, isLight: false);
        screenMark = painter.EndLooking();
        return last == screenMark;

        static bool Streams(Sight sight)
        {
            foreach (var layer in sight.Layers) foreach (ref readonly var draw in layer.Clear) if (draw.Way.Streams) return true;
            return false;
        }
    }

    /// <summary>Makes one more thing ready that may be needed later.</summary>
    public void Prepare()
    {
        if (!PreparesNext()) Way.Prepare(grade);
    }

    static Matrix4x4 Screen => Matrix4x4.CreateScale(2 / Camera.ScreenWidth, 2 / Camera.ScreenHeight, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);

    /// <summary>Draws what was planned.</summary>
    public void Draw()
    {
        if (!isMarked) sceneMark = 0;
        CardRoom.GiveBack();
        thrift.Begin();
        Gl.Disable(GL_BLEND);
        Gl.Enable(GL_CULL_FACE);
        Gl.DepthFunc(GL_LEQUAL);
        sun.Draw(brush);
        foreach (var sight in sights) if (sight.HasOwnSun) sight.OwnSun.Draw(brush);
        foreach (var sight in textures) if (sight.HasOwnSun) sight.OwnSun.Draw(brush);
        Passed?.Invoke("shadows");
        foreach (var sight in textures) DrawTexture(sight, at.Height);
        Passed?.Invoke("textures");
        DrawScene();
        foreach (var sight in sights) DrawCanvases(sight);
        foreach (var canvas in Canvas.Stack()) if (canvas.Eye == null) painter.Paint(canvas, Screen, at.Height, isLight: false);
        Passed?.Invoke("screens");
        thrift.End();
    }

    /// <summary>Brings one more thing to the card that something hidden will show, so that nothing has to wait for it when it appears.</summary>
    bool PreparesNext()
    {
        while (awaited.TryDequeue(out var next))
            if (next.IsSprite ? SpriteTexture.Prepare(next.Name) : CardModel.Prepare(next.Name)) return true;
        return false;
    }

    // ---------------------------------------------------------------- planning

    void Plan(float k)
    {
        things.Begin(light, k);
        bits.Clear();
        sights.Clear();
        textures.Clear();
        foreach (var camera in Picture.Cameras) if (camera.Target == null) sights.Add(Sight.Of(camera));
        sights.Sort(static (a, b) => a.Camera.Order.CompareTo(b.Camera.Order));
        ownSunsUsed = 0;
        foreach (var sight in sights) Plan(sight, IsVeiled(sight) ? at.Height / Less : at.Height, k);
        foreach (var camera in Picture.Cameras)
            if (camera.Target is { } target && CameraPicture.Of(target).IsShown()) textures.Add(Sight.Of(camera));
        foreach (var sight in textures) Plan(sight, CameraPicture.Of(sight.Camera.Target!).Size(at.Height).Height, k);
        sun.Begin(light.Sun, light.ShadowCentre, light.ShadowSize, grades[grade].SunPoints);
        foreach (var thing in things.All) if (IsInPlace(thing)) sun.Add(thing);
        sun.Finish(things);
        things.Upload();
        bits.Upload();
    }

    void Plan(Sight sight, int lines, float k)
    {
        sight.Begin(k, lines);
        foreach (var thing in things.All)
        {
            if (!sight.Shows(thing.Node)) continue;
            var view = sight.Layers[sight.LayerOf(thing.Centre)];
            int coarser = (grade == 0 && view.SizeOf(thing) < Large ? 1 : 0) + (thing is MeshThing { Mesh.Many: true } ? 1 : 0);
            view.Add(thing, thing.Way, thing.Look, coarser, IsVeiled(sight));
            if (thing is not MeshThing { Mesh: var mesh }) continue;
            foreach (var material in mesh.Over) view.Add(thing, Way.Of(material.Shader), things.AddLook(material, null, light.Around), coarser);
            if (mesh.Shows != null && view.Sees(thing.Centre, thing.Radius)) CameraPicture.Of(mesh.Shows).See(view.SizeOf(thing) * CameraPicture.Glass);
        }
        bits.Add(sight, k);
        foreach (var view in sight.Layers) things.List(view);
        if (ownSunsUsed == ownSuns.Count) ownSuns.Add(new());
        sight.PlanOwnSun(things, LightOf(sight).Sun, grades[grade].OwnPoints, ownSuns[ownSunsUsed++]);
    }

    /// <summary>It stands in the place itself: what is only held before the eye throws no shadow there.</summary>
    bool IsInPlace(Thing thing)
    {
        foreach (var sight in sights) if (sight.IsOutside && sight.Shows(thing.Node)) return true;
        foreach (var sight in textures) if (sight.IsOutside && sight.Shows(thing.Node)) return true;
        return false;
    }

    /// <summary>What stands between canvases has a lamp of its own, whatever the place behind them is like.</summary>
    Daylight LightOf(Sight sight) => sight.Camera.OwnLight ?? (sight.IsOutside || sight.Layers.Length == 1 ? light : lamp);

    SunMap ShadeOf(Sight sight) => sight.IsOutside && sight.Camera.OwnLight == null ? sun : sight.OwnSun;

    // ---------------------------------------------------------------- drawing

    /// <summary>Small pictures are drawn so many times larger than shown, for smooth edges.</summary>
    int Fine => grade == 0 ? 1 : 2;

    void DrawTexture(Sight sight, int lines)
    {
        var picture = CameraPicture.Of(sight.Camera.Target!);
        var (width, height) = picture.Size(lines);
        var target = picture.Lens(isPlain: grade == 0 && sight.IsOutside);
        target.Begin(width * Fine, height * Fine);
        brush.Draw(sight, sight.Layers[0], LightOf(sight), ShadeOf(sight), target, kept: IsKept(sight, target) ? picture.Still : null);
        picture.Finish(target, LightOf(sight), width, height);
    }

    void DrawScene()
    {
        var target = grade == 0 ? plain : lens;
        float most = MathF.Min(grades[grade].Pixels / at.Width / at.Height, Fine * Fine);      // points for each pixel of the window
        float scale = Math.Clamp(MathF.Sqrt(most * share), .5f, Fine);
        target.Begin((int)(at.Width * scale), (int)(at.Height * scale));
        for (int i = 0; i < sights.Count; i++)
        {
            var (sight, next) = (sights[i], i + 1 < sights.Count ? sights[i + 1] : null);
            if (sight.Camera.Backdrop == Backdrop.Colour) Fill(sight.Camera.Colour, target.IsDirect);
            if (IsVeiled(sight))
            {
                var small = target.IsDirect ? plainSmall : lensSmall;
                small.Begin(target.Width / Less, target.Height / Less);
                brush.Draw(sight, sight.Layers[0], LightOf(sight), ShadeOf(sight), small);
                DrawSigns(sight, small);
                target.Spread(small);
            }
            else
            {
                var over = next is { Camera.Backdrop: Backdrop.Depth } ? next.Layers[0] : null;
                brush.Draw(sight, sight.Layers[0], LightOf(sight), ShadeOf(sight), target, over, i == 0 && IsKept(sight, target) ? still : null);
                DrawSigns(sight, target);
            }
            Passed?.Invoke(sight.IsOutside ? "place" : "weapon");
        }
        target.Finish(light, null, at, shimmers: !sights.Exists(IsVeiled));
        Passed?.Invoke("lens");
    }

    /// <summary>Paints the canvases that stand in the scene, where things may hide them.</summary>
    void DrawSigns(Sight sight, Lens sheet)
    {
        foreach (var canvas in Canvas.Stack())
            if (canvas.Top.InScene && sight.Shows(canvas.Node)) painter.Paint(canvas, sight.Layers[0].ToPicture, sheet.Height, isLight: !sheet.IsDirect);
    }

    /// <summary>It shows the place itself, and shades it point by point.</summary>
    bool IsKept(Sight sight, Lens target) => ShadeOf(sight) == sun && !target.IsDirect && sight.Veil == default;

    /// <summary>So little is seen of it around a scope that a small picture does.</summary>
    static bool IsVeiled(Sight sight) => sight.Veil.Y >= 1;

    static void Fill(Color colour, bool direct)
    {
        float Part(float part) => direct ? part : MathF.Pow(part, 2.2f);
        Gl.ClearColor(Part(colour.R), Part(colour.G), Part(colour.B), direct ? 1 : 0);
        Gl.Clear(GL_COLOR_BUFFER_BIT);
    }

    /// <summary>Paints the canvases of a camera, and between them the layers of things that stand before the one and behind the other.</summary>
    void DrawCanvases(Sight sight)
    {
        int next = 1;
        foreach (var canvas in Canvas.Stack())
        {
            if (canvas.Eye != sight.Camera || canvas.Top.InScene) continue;
            for (int last = sight.LayerAt(canvas.Top.Distance); next <= last; next++) DrawLayer(sight, next);
            painter.Paint(canvas, sight.Layers[0].ToPicture, at.Height, isLight: false);
        }
        for (; next < sight.Layers.Length; next++) DrawLayer(sight, next);
    }

    void DrawLayer(Sight sight, int layer)
    {
        var view = sight.Layers[layer];
        if (view.IsEmpty) return;
        sheet.Begin(at.Width * Fine, at.Height * Fine);
        brush.Draw(sight, view, lamp, sight.OwnSun, sheet);
        sheet.Finish(lamp, null, at);
    }
}
