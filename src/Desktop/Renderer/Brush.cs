/*
 * Draws the lists of a view with as few calls as their order allows: neighbours that share a
 * shader form a run, and neighbours in it that go together become one instanced call. Begin sets
 * the grade and wind that the later calls read, DrawDepths fills the sun's map, and Draw then
 * paints one layer of a camera's picture. All of them end in DrawAll, which passes each call the
 * place of its first entry in the shared list of things. Card state such as masks, culling and
 * blending is put back after each use, because the next step counts on it.
 */
using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Draws what views list, onto whatever is drawn on, and counts what it takes.</summary>
sealed unsafe class Brush(Things things, Bits bits)
{
    readonly int grain = Grain.Make(), nothing = Gl.One(Gl.GenVertexArrays);
    readonly Shader[] skies = [new("full.vert", "sky.frag"), new("full.vert", "sky.frag", "DIRECT")];
    readonly Shader shadow = new("toy.vert", "shadow.frag", "SHADOW"), cover = new("toy.vert", "cover.frag", "SHADOW");

    int grade;
    Vector4 wind;

    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    /// <summary>
    /// Comes before the draws of a picture, or they would use the last one's wind and grade and add
    /// to its counts.
    /// </summary>
    public void Begin(int grade, float now)
    {
        (Draws, Triangles) = (0, 0);
        this.grade = grade;
        wind = new(Picture.Wind, now);
    }

    /// <summary>Draws only how far everything is from the sun.</summary>
    public void DrawDepths(View view)
    {
        Gl.Enable(GL_DEPTH_TEST);
        Gl.Disable(GL_CULL_FACE);               // tents and awnings are open below
        Gl.Enable(GL_POLYGON_OFFSET_FILL);      // or surfaces would shade themselves
        Gl.PolygonOffset(2.5f, 8);
        shadow.Use();
        SetPlaces(shadow, view);
        DrawAll(view.Solid, view.FirstSolid, shadow, twice: false);
        DrawAll(view.Clear, view.FirstClear, shadow, twice: false);
        Gl.Disable(GL_POLYGON_OFFSET_FILL);
        Gl.Enable(GL_CULL_FACE);
    }

    /// <summary>Draws one layer of a camera's picture: what is solid, the sky behind it, then what is clear, from far to near.</summary>
    /// <param name="over">What another camera draws over it afterwards. Nothing is shaded behind that.</param>
    /// <param name="kept">Keeps what of it never moves.</param>
    public void Draw(Sight sight, View view, Daylight light, SunMap sun, Lens sheet, View? over = null, StillPicture? kept = null)
    {
        bool direct = sheet.IsDirect;
        Gl.Enable(GL_DEPTH_TEST);
        // The hash combines the still things, the view, the sheet's size, the grade and the light.
        // A change in one of them gives another number, so an outdated picture isn't taken for
        // this one.
        if (kept != null && kept.Rests(HashCode.Combine(things.StillMark, view.ToPicture, sheet.Width, sheet.Height, grade, light.Mark))) DrawKept();
        else
        {
            Gl.Clear(GL_DEPTH_BUFFER_BIT);
            if (over != null) Cover(over);
            if (grade > 0) DrawRoom(view);      // so that no point is shaded twice; the lowest grade shades corners
        }
        DrawToys(view.Solid, view.FirstSolid);
        if (view == sight.Layers[0] && sight.IsOutside) DrawSky();
        // Leaving here is harmless to the next layer, as blending is still off and depth is still
        // written.
        if (view.Clear.IsEmpty && view.Bits.Count == 0) return;
        Gl.Enable(GL_BLEND);
        // Clear things are tested against the solid ones but leave no depth, or a near pane would
        // hide what is drawn after it. It has to be switched on again below, because clearing the
        // depth does nothing while the mask is off.
        Gl.DepthMask(0);
        Blend(direct, glows: false);
        DrawToys(view.Clear, view.FirstClear);
        if (view.Bits.Count > 0)
        {
            var shader = bits.Shader(direct);
            shader.Use();
            SetLight(shader);
            shader.Set("viewProjection", view.ToPicture);
            // The corners of the pieces come from a buffer texture, so the vertex array bound here
            // has no attributes.
            Gl.BindVertexArray(nothing);
            bits.Draw(view, direct);
        }
        Gl.DepthMask(1);
        Gl.Disable(GL_BLEND);

        void DrawKept()
        {
            if (!kept.IsReady(sheet.Width, sheet.Height))
            {
                Gl.ClearColor(0, 0, 0, 0);
                Gl.Clear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
                DrawRoom(view, onlyStill: true);
                var cost = (Draws, Triangles);
                // Only still things go into the kept picture, with the shadows of still things
                // alone. Afterwards the counts return to what they were, so this extra work
                // doesn't show in them.
                DrawToys(view.Solid, view.FirstSolid, onlyStill: true);
                (Draws, Triangles) = cost;
            }
            kept.BeginRoom();
            Gl.Clear(GL_DEPTH_BUFFER_BIT);
            if (over != null) Cover(over);
            DrawRoom(view);
            sheet.Continue();
            sun.FindMoving();
            Gl.BindVertexArray(nothing);
            kept.Lay(view, sun);
        }

        void DrawToys(ReadOnlySpan<Draw> draws, int first, bool onlyStill = false)
        {
            for (int i = 0; i < draws.Length;)
            {
                var way = draws[i].Way;
                // A run ends where the way changes and, if only still things are wanted, also
                // where still and moving ones meet. Still, still, moving, still of one way then
                // gives three runs, of which the second is skipped.
                int end = i + 1;
                while (end < draws.Length && draws[end].Way == way && (!onlyStill || draws[end].IsStill == draws[i].IsStill)) end++;
                if (onlyStill && !draws[i].IsStill)
                {
                    i = end;
                    continue;
                }
                var shader = way.Shader(grade, direct);
                shader.Use();
                SetPlaces(shader, view);
                SetLight(shader);
                shader.Set("toShadow", sun.View.ToPicture);
                shader.Set("texel", sun.Texel);
                shader.Set("isClose", sight.Camera.Target != null ? 1f : 0);
                shader.SetTexture("noiseMap", grain);
                shader.SetTexture("shadowMap", onlyStill ? sun.StillTexture : sun.Texture);
                if (way == Way.Eyepiece) SetShown(shader, draws[i].Thing);
                if (way.IsInsideOut) Gl.CullFace(GL_FRONT);
                // An inside-out way is never drawn twice, since the two passes for glass end by
                // culling back faces and would undo the culling set just above.
                DrawAll(draws[i..end], first + i, shader, twice: !way.IsInsideOut);
                Gl.CullFace(GL_BACK);
                i = end;
            }
        }

        void DrawSky()
        {
            var sky = skies[direct ? 1 : 0];
            sky.Use();
            SetLight(sky);
            sky.Set("ahead", sight.Looks.Ahead);
            sky.Set("right", sight.Looks.Right);
            sky.Set("up", sight.Looks.Up);
            Gl.BindVertexArray(nothing);
            Gl.DrawArrays(GL_TRIANGLES, 0, 3);
        }

        void SetLight(Shader shader)
        {
            shader.Set("eye", sight.At);
            shader.Set("sunDir", Vector3.Normalize(light.Sun));
            shader.Set("sunCol", light.SunColour);
            shader.Set("inShade", new Vector4(light.ShadowColour, light.HardShadows ? .2f : 1));
            shader.Set("zenith", light.Zenith);
            shader.Set("horizon", light.Horizon);
            shader.Set("groundCol", light.Ground);
            shader.Set("fogCol", light.FogColour);
            // The third number is never below the start of the fog: a start of 20 with ClearUntil
            // at 5 gives 20.
            shader.Set("fog", new Vector4(light.FogDensity, light.FogStart, Math.Max(light.FogStart, light.ClearUntil), light.FogAbove));
            shader.Set("grade", new Vector4(light.Exposure, light.Vignette, sheet.Width, sheet.Height));
            shader.Set("focus", new Vector3(light.FocusNear, light.FocusFar, light.Blur));
            shader.Set("veil", sight.Veil);
            shader.Set("leaves", Light(light.Leaves));
            shader.Set("thaw", Light(light.Thaw));
            shader.Set("cover", Light(light.Cover));
            shader.Set("litter", Light(light.Litter));
            shader.Set("motley", light.Motley);
            shader.Set("windows", Light(light.Windows));
            shader.Set("wet", light.Wet);
        }

        void SetShown(Shader shader, Thing thing)
        {
            shader.Set("across", Vector3.Normalize(sight.Looks.Right));
            shader.Set("upward", Vector3.Normalize(sight.Looks.Up));
            if (thing is MeshThing { Mesh.Shows: { } picture }) shader.SetTexture("shown", CameraPicture.Of(picture).Texture);
        }
    }

    /// <summary>
    /// Brings a colour from the screen's scale to that of light, so .5 becomes about .22. Alpha is
    /// a share, not a colour, and stays as it is.
    /// </summary>
    static Vector4 Light(Color c) => new(MathF.Pow(c.R, 2.2f), MathF.Pow(c.G, 2.2f), MathF.Pow(c.B, 2.2f), c.A);

    /// <summary>Keeps the room of what will be drawn there, before everything else.</summary>
    void Cover(View view)
    {
        // Every point gets depth 0, the nearest there is, so whatever this layer draws behind it
        // fails the depth test and isn't shaded. The covering view isn't blocked by it, as its own
        // Draw clears the depth first.
        Gl.DepthRange(0, 0);
        DrawRoom(view);
        Gl.DepthRange(0, 1);
    }

    /// <summary>Draws only the depth of what covers everything behind it. That costs little, and doesn't count.</summary>
    void DrawRoom(View view, bool onlyStill = false)
    {
        var cost = (Draws, Triangles);
        Gl.ColorMask(0, 0, 0, 0);
        cover.Use();
        SetPlaces(cover, view);
        var draws = view.Solid;
        for (int i = 0, end; i < draws.Length; i = end)
        {
            bool IsWanted(in Draw draw) => draw.Way.Covers && (!onlyStill || draw.IsStill);
            // Gathers neighbours that are all wanted or all unwanted, and only the wanted runs are
            // drawn. Adding i to the first place keeps each run tied to its own entries after a
            // skipped one.
            for (end = i + 1; end < draws.Length && IsWanted(draws[end]) == IsWanted(draws[i]);) end++;
            if (IsWanted(draws[i])) DrawAll(draws[i..end], view.FirstSolid + i, cover, twice: false);
        }
        (Draws, Triangles) = cost;
        Gl.ColorMask(1, 1, 1, 1);
    }

    void SetPlaces(Shader shader, View view)
    {
        shader.Set("viewProjection", view.ToPicture);
        shader.Set("wind", wind);
        things.Set(shader);
    }

    /// <summary>Colours mix by their opacity. Alpha adds up to what a direct sheet covers, and on others stays as it is: softness.</summary>
    public static void Blend(bool direct, bool glows)
    {
        // Glowing pieces add their light and dim nothing behind them. Others cover: at opacity .5
        // half of what is behind remains, and on a direct sheet alpha .5 over .5 gives .5 + .5 *
        // .5 = .75.
        int behind = glows ? GL_ONE : GL_ONE_MINUS_SRC_ALPHA;
        if (direct) Gl.BlendFuncSeparate(GL_SRC_ALPHA, behind, glows ? GL_ZERO : GL_ONE, behind);
        else Gl.BlendFuncSeparate(GL_SRC_ALPHA, behind, GL_ZERO, GL_ONE);
    }

    // ---------------------------------------------------------------- draws

    void DrawAll(ReadOnlySpan<Draw> draws, int first, Shader shader, bool twice)
    {
        // Instances count from 0 in each call, so this number tells the shader where the call's
        // things begin. No vertex array is named 0, so the first draw always binds its own.
        int place = shader.Place("first"), vertices = 0;
        for (int i = 0; i < draws.Length;)
        {
            ref readonly var draw = ref draws[i];
            int same = 1;
            while (i + same < draws.Length && draw.GoesWith(draws[i + same])) same++;
            if (draw.Model.Vertices != vertices) Gl.BindVertexArray(vertices = draw.Model.Vertices);
            Gl.FrontFace(draw.Thing.IsMirrored ? GL_CCW : GL_CW);       // the game's space is left-handed
            Gl.Uniform1i(place, first + i);
            ref readonly var block = ref draw.Model.Blocks[draw.Block];
            if (block.Glass != 0 && twice)      // its far side first
            {
                Gl.CullFace(GL_FRONT);
                DrawBlock(block, same);
                Gl.CullFace(GL_BACK);
            }
            else if (draw.Thing.IsClear && twice)           // a faded thing doesn't show what is inside it
            {
                // The first pass writes depth alone, so in the second only the nearest surface
                // gets colour. The depth mask goes back to 0, as Draw has set it for clear things.
                Gl.ColorMask(0, 0, 0, 0);
                Gl.DepthMask(1);
                DrawBlock(block, same);
                Gl.DepthMask(0);
                Gl.ColorMask(1, 1, 1, 1);
            }
            DrawBlock(block, same);
            i += same;
        }
        Gl.FrontFace(GL_CW);
    }

    void DrawBlock(in MeshBlock block, int count)
    {
        // Indices take two bytes each, hence the doubled offset. A block of 300 indices drawn 4
        // times counts as one draw and 400 triangles, and a block drawn in two passes counts
        // twice.
        Gl.DrawElementsInstancedBaseVertex(GL_TRIANGLES, block.Indices, GL_UNSIGNED_SHORT, block.FirstIndex * 2, count, block.FirstVertex);
        Draws++;
        Triangles += block.Indices / 3 * count;
    }
}
