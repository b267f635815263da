/*
 * Copies the triangles that the cameras without a target see into one vertex and one index buffer,
 * then draws that copy as often as asked. The constructor goes through the cameras by rising
 * order; Add appends each mesh with its corners already in world space and notes where its indices
 * lie, and Fill uploads both lists. Draw replays the layers with the plain or the shaded program.
 * The copy is made once, so things that move later stay where they were in it. The shaders and
 * buffers are made with the object, so a GL context must be current by then.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Desktop;
using Engine;
using static Desktop.GlNames;

/// <summary>What the screen's cameras see now, drawn triangle by triangle and with nothing else.</summary>
sealed unsafe class BarePicture
{
    /// <summary>
    /// Locations 0 to 4 follow the order of the fields of Corner. The positions are in world space
    /// already, so toPicture is the only matrix. The colour is raised to 2.2 here, and Plain takes
    /// a square root to come roughly back.
    /// </summary>
    const string Vertex = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec4 light;
        layout(location = 4) in vec3 surface;
        uniform mat4 toPicture;
        out vec3 P, N;
        out vec4 C, L;
        out vec2 uv;
        flat out float kindOf;
        void main() {
            P = position;
            N = normal;
            C = vec4(pow(colour.rgb, vec3(2.2)), 1.);
            L = light;
            uv = surface.xy;
            kindOf = surface.z;
            gl_Position = toPicture * vec4(position, 1.);
        }
        """;

    const string Plain = """
        #version 330 core
        in vec3 N;
        in vec4 C;
        out vec4 o;
        void main() { o = vec4(sqrt(C.rgb) * (.7 + .3 * normalize(N).y), 1.); }
        """;

    /// <summary>
    /// Seventeen floats without gaps, 68 bytes. The constructor derives the attribute offsets from
    /// this order, so a change here needs the same change in its array of sizes and in the shader's
    /// locations.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Corner(Vector3 Position, Vector3 Normal, Vector4 Colour, Vector4 Light, Vector3 Surface);

    /// <summary>Some of the indices, and the corner that they count from.</summary>
    readonly record struct Piece(int FirstIndex, int Indices, int FirstCorner);

    /// <summary>The pieces of one camera, and how many of them are solid.</summary>
    readonly record struct Layer(Matrix4x4 ToPicture, List<Piece> Pieces, int Solid);

    readonly List<Corner> corners = [];
    /// <summary>
    /// Copied unchanged from the models, so they count from the first corner of their own block.
    /// That keeps them within 16 bits however long the list of corners grows.
    /// </summary>
    readonly List<ushort> indices = [];
    readonly List<Layer> layers = [];
    readonly Shader plain = new(("plain.vert", Vertex), ("plain.frag", Plain));
    readonly Shader shaded = new(("plain.vert", Vertex), ("toy.frag", Shader.Text("toy.frag", "GRADE 2")));
    readonly Framebuffer shade = new(0, depth: true);
    readonly Lens lens = new(direct: false);
    readonly int vertices = Gl.One(Gl.GenVertexArrays), grain = Grain.Make();
    readonly Area place;

    public BarePicture(Area place)
    {
        this.place = place;
        foreach (var camera in Picture.Cameras.Where(static c => c.Target == null).OrderBy(static c => c.Order))
        {
            var view = Sight.Of(camera).Layers[0];
            var pieces = new List<Piece>();
            foreach (ref readonly var draw in view.Solid) Add(draw, pieces);
            // Taken between the two loops, this is the index of the first clear piece. It counts
            // pieces and not draws, because Add skips what isn't a mesh: with 5 solid and 2 clear
            // pieces it is 5, and pieces 5 and 6 are blended.
            int solid = pieces.Count;
            foreach (ref readonly var draw in view.Clear) Add(draw, pieces);
            layers.Add(new(view.ToPicture, pieces, solid));
        }
        // Must be bound before the buffers, because it records the index buffer and the attributes
        // that are set while it is bound.
        Gl.BindVertexArray(vertices);
        Fill(GL_ARRAY_BUFFER, corners);
        Fill(GL_ELEMENT_ARRAY_BUFFER, indices);
        int start = 0;
        foreach (var (number, parts) in new[] { 3, 3, 4, 4, 3 }.Index())
        {
            // The offsets come to 0, 12, 24, 40 and 56 bytes, and the last 12 bytes end at 68, the
            // size of a Corner.
            Gl.EnableVertexAttribArray(number);
            Gl.VertexAttribPointer(number, parts, GL_FLOAT, 0, sizeof(Corner), start);
            start += parts * sizeof(float);
        }
        shade.Use(2048, 2048);
        // The shadow map is only cleared and no caster is drawn into it, so the shader has a map
        // to read at no cost per picture.
        Gl.Clear(GL_DEPTH_BUFFER_BIT);
        // Needs a main camera and a daylight. Both are read once, like the triangles.
        Light(Sight.Of(Camera.Main!).At, Picture.Daylight!);
    }

    /// <summary>With one colour at the size of the window, or with the game's own shading and lens at twice that size.</summary>
    public void Draw(bool isPlain)
    {
        // The lens gets twice the width and twice the height, so four times the points of the
        // plain picture.
        if (isPlain) Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        else lens.Begin(place.Width * 2, place.Height * 2);
        if (isPlain) Gl.Viewport(place.X, place.Y, place.Width, place.Height);
        Gl.Enable(GL_DEPTH_TEST);
        var shader = isPlain ? plain : shaded;
        shader.Use();
        shader.SetTexture("noiseMap", grain);
        shader.SetTexture("shadowMap", shade.Depth);
        Gl.BindVertexArray(vertices);
        foreach (var layer in layers)
        {
            // Each camera starts with fresh depth, so a later one draws over an earlier one
            // whatever their distances. The colours stay.
            Gl.Clear(GL_DEPTH_BUFFER_BIT);
            shader.Set("toPicture", layer.ToPicture);
            foreach (var (i, piece) in layer.Pieces.Index())
            {
                // Reached at the first clear piece only; a layer without any never turns blending
                // on. It goes off after the layer, so that the next one's solid pieces aren't
                // blended.
                if (i == layer.Solid) Gl.Enable(GL_BLEND);
                // The start is in bytes, two for each index, and FirstCorner is added to each
                // index as it is read.
                Gl.DrawElementsInstancedBaseVertex(GL_TRIANGLES, piece.Indices, GL_UNSIGNED_SHORT, piece.FirstIndex * sizeof(ushort), 1, piece.FirstCorner);
            }
            Gl.Disable(GL_BLEND);
        }
        if (!isPlain) lens.Finish(Picture.Daylight!, null, place);
    }

    /// <summary>Takes a block of a model over, with all parts in their place.</summary>
    void Add(in Draw draw, List<Piece> pieces)
    {
        if (draw.Thing is not MeshThing thing) return;      // a few particles
        var data = Resources.Load<MeshData>(thing.Mesh.Model)!;
        var block = data.Blocks[draw.Block];
        // Noted before the lists grow, since their present lengths are where this block begins.
        pieces.Add(new(indices.Count, block.Indices, corners.Count));
        indices.AddRange(data.Indices.AsSpan(block.FirstIndex, block.Indices));
        foreach (ref readonly var v in data.Vertices.AsSpan(block.FirstVertex, block.Vertices))
        {
            // A mesh with parts has a matrix for each of them, chosen by corner; otherwise the
            // place of the whole thing holds.
            var place = thing.Mesh.Parts.Length > 0 ? thing.Mesh.Parts[v.Part].ToWorld : thing.Place;
            corners.Add(new(
                Vector3.Transform(v.Position, place),
                Vector3.Normalize(Vector3.TransformNormal(new(v.Nx, v.Ny, v.Nz), place)),
                new Vector4(v.R, v.G, v.B, 255) / 255,
                new((float)v.LightR, (float)v.LightG, (float)v.LightB, (float)v.Open),
                new((float)v.U, (float)v.V, (int)v.Surface + v.Roughness / 255f * .99f)));
        }
    }

    /// <summary>
    /// Leaves the new buffer bound, which the attribute pointers set afterwards rely on.
    /// </summary>
    static void Fill<T>(int kind, List<T> data) where T : unmanaged
    {
        Gl.BindBuffer(kind, Gl.One(Gl.GenBuffers));
        fixed (T* start = CollectionsMarshal.AsSpan(data)) Gl.BufferData(kind, data.Count * sizeof(T), start, GL_STATIC_DRAW);
    }

    void Light(Vector3 eye, Daylight light)
    {
        shaded.Use();
        foreach (var (name, value) in new[]
        {
            ("eye", eye), ("sunDir", Vector3.Normalize(light.Sun)), ("sunCol", light.SunColour), ("zenith", light.Zenith),
            ("horizon", light.Horizon), ("groundCol", light.Ground), ("fogCol", light.FogColour), ("focus", new(light.FocusNear, light.FocusFar, light.Blur)),
        }) shaded.Set(name, value);
        shaded.Set("fog", new Vector2(light.FogDensity, light.FogStart));
        shaded.Set("grade", new Vector4(light.Exposure, light.Vignette, 1280, 2272));
    }
}
