using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Desktop;
using Engine;
using Raylib_cs;
using LibraryMaterial = Raylib_cs.Material;
using Mesh = Raylib_cs.Mesh;
using Shader = Desktop.Shader;

/// <summary>
/// Draws the busy field twice in one run: as the game does, and with nothing but the calls of the library that opens the window,
/// for the same triangles, shader and lens. Needs a screen.
/// </summary>
static unsafe class PictureBench
{
    const int Pictures = 20;

    const string Vertex = """
        #version 330
        in vec3 vertexPosition, vertexNormal;
        in vec2 vertexTexCoord, vertexTexCoord2;
        in vec4 vertexColor, vertexTangent;
        uniform mat4 mvp;
        out vec3 P, N;
        out vec4 C, L;
        out vec2 uv;
        flat out float kindOf;
        void main() {
            P = vertexPosition;
            N = vertexNormal;
            C = vec4(pow(vertexColor.rgb, vec3(2.2)), 1.);
            L = vertexTangent;
            uv = vertexTexCoord;
            kindOf = vertexTexCoord2.x;
            gl_Position = mvp * vec4(vertexPosition, 1.);
        }
        """;

    public static void Run()
    {
        Content.Open();
        Fields.Know(typeof(Showroom.Hall).Assembly);
        Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
        using var window = new Window(1136);
        Scenes.Load("Battle");
        World.Step();
        foreach (var canvas in Canvas.Stack().ToArray()) canvas.Node.DestroyNow();
        World.Find("player/weapon")!.DestroyNow();
        window.Paint(1, inTime: false);

        var sight = Sight.Of(Camera.Main!);
        var view = sight.Layers[0];
        var meshes = new List<Mesh>();
        foreach (ref readonly var draw in view.Solid) meshes.Add(Upload(draw));
        int glass = meshes.Count;
        foreach (ref readonly var draw in view.Clear) meshes.Add(Upload(draw));
        var material = Material(sight);
        var lens = new Lens(direct: false);
        var place = Window.Place();

        double game = double.MaxValue, bare = double.MaxValue;
        for (int i = 0; i < Pictures; i++)      // by turns, and the quickest counts: what else the machine does only makes them slower
        {
            game = Math.Min(game, Time(() => window.Paint(1, inTime: false)));
            bare = Math.Min(bare, Time(DrawBare));
        }
        var cost = window.Cost;
        Console.WriteLine($"the game {game:F1} ms with {cost.Draws} draws and {cost.Triangles} triangles, "
            + $"the bare library {bare:F1} ms with {meshes.Count} and {meshes.Sum(m => m.TriangleCount)}: {game / bare:F2} times");

        void DrawBare()
        {
            lens.Begin(place.Width * 2, place.Height * 2);
            Gl.Clear(GlNames.GL_DEPTH_BUFFER_BIT);
            Rlgl.EnableDepthTest();
            Rlgl.SetMatrixProjection(Matrix4x4.Transpose(view.ToPicture));
            Rlgl.SetMatrixModelView(Matrix4x4.Identity);
            for (int i = 0; i < meshes.Count; i++)
            {
                if (i == glass) Gl.Enable(GlNames.GL_BLEND);
                Raylib.DrawMesh(meshes[i], material, Matrix4x4.Identity);
            }
            Gl.Disable(GlNames.GL_BLEND);
            lens.Finish(Picture.Daylight!, null, place);
        }
    }

    static double Time(Action draw)
    {
        long start = Stopwatch.GetTimestamp();
        draw();
        Gl.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>A block of a model as the library keeps it, with all parts in their place.</summary>
    static Mesh Upload(in Draw draw)
    {
        var thing = (MeshThing)draw.Thing;
        var data = Resources.Load<MeshData>(thing.Mesh.Model)!;
        var block = data.Blocks[draw.Block];
        var mesh = new Mesh(block.Vertices, block.Indices / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocTexCoords();
        mesh.AllocTexCoords2();
        mesh.AllocTangents();
        mesh.AllocColors();
        mesh.AllocIndices();
        data.Indices.AsSpan(block.FirstIndex, block.Indices).CopyTo(new(mesh.Indices, block.Indices));
        for (int i = 0; i < block.Vertices; i++)
        {
            ref readonly var v = ref data.Vertices[block.FirstVertex + i];
            var place = thing.Mesh.Parts.Length > 0 ? thing.Mesh.Parts[v.Part].ToWorld : thing.Place;
            mesh.VerticesAs<Vector3>()[i] = Vector3.Transform(v.Position, place);
            mesh.NormalsAs<Vector3>()[i] = Vector3.Normalize(Vector3.TransformNormal(new(v.Nx, v.Ny, v.Nz), place));
            mesh.TexCoordsAs<Vector2>()[i] = new((float)v.U, (float)v.V);
            mesh.TexCoords2As<Vector2>()[i] = new((int)v.Surface + v.Roughness / 255f * .99f, 0);
            mesh.TangentsAs<Vector4>()[i] = new((float)v.LightR, (float)v.LightG, (float)v.LightB, (float)v.Open);
            mesh.ColorsAs<int>()[i] = v.R | v.G << 8 | v.B << 16 | 255 << 24;
        }
        Raylib.UploadMesh(ref mesh, false);
        return mesh;
    }

    static LibraryMaterial Material(Sight sight)
    {
        string fragment = "#version 330\n#define GRADE 2\n" + Shader.Read("toy.frag", []);
        var shader = Raylib.LoadShaderFromMemory(Vertex, fragment);
        var light = Picture.Daylight!;
        void Set<T>(string name, T value, ShaderUniformDataType type) where T : unmanaged =>
            Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, name), value, type);
        foreach (var (name, value) in new[]
        {
            ("eye", sight.At), ("sunDir", Vector3.Normalize(light.Sun)), ("sunCol", light.SunColour), ("zenith", light.Zenith),
            ("horizon", light.Horizon), ("groundCol", light.Ground), ("fogCol", light.FogColour), ("focus", new(light.FocusNear, light.FocusFar, light.Blur)),
        }) Set(name, value, ShaderUniformDataType.Vec3);
        Set("fog", new Vector2(light.FogDensity, light.FogStart), ShaderUniformDataType.Vec2);
        Set("grade", new Vector4(light.Exposure, light.Vignette, 1280, 2272), ShaderUniformDataType.Vec4);
        shader.Locs[(int)ShaderLocationIndex.MapDiffuse] = Raylib.GetShaderLocation(shader, "noiseMap");
        var material = Raylib.LoadMaterialDefault();
        material.Shader = shader;
        var shade = new Framebuffer(0, depth: true);
        shade.Use(2048, 2048);
        Gl.Clear(GlNames.GL_DEPTH_BUFFER_BIT);
        shader.Locs[(int)ShaderLocationIndex.MapSpecular] = Raylib.GetShaderLocation(shader, "shadowMap");
        material.Maps[1].Texture = new() { Id = (uint)shade.Depth, Width = 2048, Height = 2048, Mipmaps = 1 };
        material.Maps[0].Texture = new() { Id = (uint)Grain.Make(), Width = 256, Height = 256, Mipmaps = 1 };
        return material;
    }
}
