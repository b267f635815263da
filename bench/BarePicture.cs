using System.Numerics;
using Desktop;
using Engine;
using Raylib_cs;
using LibraryMaterial = Raylib_cs.Material;
using Mesh = Raylib_cs.Mesh;
using Shader = Desktop.Shader;

/// <summary>What the screen's cameras see now, drawn with nothing but the calls of the library that opens the window.</summary>
sealed unsafe class BarePicture : IDisposable
{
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

    const string Plain = """
        #version 330
        in vec3 N;
        in vec4 C;
        out vec4 o;
        void main() { o = vec4(sqrt(C.rgb) * (.7 + .3 * normalize(N).y), 1.); }
        """;

    /// <summary>The pieces of one camera, and how many of them are solid.</summary>
    readonly record struct Layer(Matrix4x4 ToPicture, List<Mesh> Meshes, int Solid);

    readonly List<Layer> layers = [];
    readonly LibraryMaterial plain, shaded;
    readonly Lens lens = new(direct: false);
    readonly Area place;

    public BarePicture(Area place)
    {
        this.place = place;
        foreach (var camera in Picture.Cameras.Where(static c => c.Target == null).OrderBy(static c => c.Order))
        {
            var view = Sight.Of(camera).Layers[0];
            var meshes = new List<Mesh>();
            foreach (ref readonly var draw in view.Solid) Add(draw, meshes);
            int solid = meshes.Count;
            foreach (ref readonly var draw in view.Clear) Add(draw, meshes);
            layers.Add(new(view.ToPicture, meshes, solid));
        }
        plain = Raylib.LoadMaterialDefault();
        plain.Shader = Raylib.LoadShaderFromMemory(Vertex, Plain);
        shaded = Shaded(Sight.Of(Camera.Main!));
    }

    /// <summary>With one colour at the size of the window, or with the game's own shading and lens at twice that size.</summary>
    public void Draw(bool isPlain)
    {
        if (isPlain) Gl.BindFramebuffer(GlNames.GL_FRAMEBUFFER, 0);
        else lens.Begin(place.Width * 2, place.Height * 2);
        if (isPlain) Gl.Viewport(place.X, place.Y, place.Width, place.Height);
        Rlgl.EnableDepthTest();
        foreach (var layer in layers)
        {
            Gl.Clear(GlNames.GL_DEPTH_BUFFER_BIT);
            Rlgl.SetMatrixProjection(Matrix4x4.Transpose(layer.ToPicture));
            Rlgl.SetMatrixModelView(Matrix4x4.Identity);
            for (int i = 0; i < layer.Meshes.Count; i++)
            {
                if (i == layer.Solid) Gl.Enable(GlNames.GL_BLEND);
                Raylib.DrawMesh(layer.Meshes[i], isPlain ? plain : shaded, Matrix4x4.Identity);
            }
            Gl.Disable(GlNames.GL_BLEND);
        }
        if (!isPlain) lens.Finish(Picture.Daylight!, null, place);
    }

    public void Dispose()
    {
        foreach (var layer in layers) foreach (var mesh in layer.Meshes) Raylib.UnloadMesh(mesh);
    }

    /// <summary>Takes a block of a model over as the library keeps it, with all parts in their place.</summary>
    static void Add(in Draw draw, List<Mesh> meshes)
    {
        if (draw.Thing is not MeshThing thing) return;      // a few particles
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
        meshes.Add(mesh);
    }

    static LibraryMaterial Shaded(Sight sight)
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
