using System.Numerics;
using System.Text;

namespace Desktop;

/// <summary>
/// A vertex and a fragment shader of the Shaders folder, joined to a program, with its values by name. A file begins with the
/// names of others that it builds upon, such as "#include common.glsl".
/// </summary>
sealed unsafe class Shader
{
    readonly int program;
    readonly Dictionary<string, int> places = [];
    int textures;

    /// <summary>Joins two files; the defines choose their variants.</summary>
    public Shader(string vertex, string fragment, params ReadOnlySpan<string> defines)
        : this((vertex, Text(vertex, defines)), (fragment, Text(fragment, defines))) { }

    internal Shader((string Name, string Text) vertex, (string Name, string Text) fragment)
    {
        program = Gl.CreateProgram();
        Attach(GL_VERTEX_SHADER, vertex.Name, vertex.Text);
        Attach(GL_FRAGMENT_SHADER, fragment.Name, fragment.Text);
        Gl.LinkProgram(program);
        int isFine;
        Gl.GetProgramiv(program, GL_LINK_STATUS, &isFine);
        if (isFine == 0) throw new InvalidOperationException($"{vertex.Name} and {fragment.Name} don't fit together: {Told(Gl.GetProgramInfoLog, program)}");
    }

    void Attach(int kind, string name, string text)
    {
        int shader = Gl.CreateShader(kind);
        fixed (byte* bytes = Gl.Bytes(text))
        {
            byte* start = bytes;
            Gl.ShaderSource(shader, 1, &start, null);
        }
        Gl.CompileShader(shader);
        int isFine;
        Gl.GetShaderiv(shader, GL_COMPILE_STATUS, &isFine);
        if (isFine == 0) throw new InvalidOperationException($"{name}: {Told(Gl.GetShaderInfoLog, shader)}");
        Gl.AttachShader(program, shader);
        Gl.DeleteShader(shader);
    }

    static string Told(delegate* unmanaged<int, int, int*, byte*, void> log, int thing)
    {
        Span<byte> text = stackalloc byte[2000];
        int length;
        fixed (byte* start = text) log(thing, text.Length, &length, start);
        return Encoding.UTF8.GetString(text[..length]);
    }

    internal static string Text(string file, params ReadOnlySpan<string> defines)
    {
        var text = new StringBuilder("#version 330 core\n");
        foreach (var define in defines) text.Append($"#define {define}\n");
        return text.Append(Read(file, [])).ToString();
    }

    /// <summary>The text of a file, with each file that it includes put in its place once.</summary>
    static string Read(string name, HashSet<string> known)
    {
        if (!known.Add(name)) return "";
        using var reader = new StreamReader(typeof(Shader).Assembly.GetManifestResourceStream(name)!);
        var text = new StringBuilder();
        while (reader.ReadLine() is { } line) text.AppendLine(line.StartsWith("#include ") ? Read(line[9..], known) : line);
        return text.ToString();
    }

    // ---------------------------------------------------------------- using it

    /// <summary>Draws with it from now on. Its textures are to be set again.</summary>
    public void Use()
    {
        Gl.UseProgram(program);
        textures = 0;
    }

    /// <summary>Where a value lives, -1 when the shader has no use for it: setting it is then harmless.</summary>
    public int Place(string name)
    {
        if (places.TryGetValue(name, out int place)) return place;
        fixed (byte* text = Gl.Bytes(name)) return places[name] = Gl.GetUniformLocation(program, text);
    }

    public void Set(string name, int value) => Gl.Uniform1i(Place(name), value);
    public void Set(string name, float value) => Gl.Uniform1fv(Place(name), 1, &value);
    public void Set(string name, Vector2 value) => Gl.Uniform2fv(Place(name), 1, &value.X);
    public void Set(string name, Vector3 value) => Gl.Uniform3fv(Place(name), 1, &value.X);
    public void Set(string name, Vector4 value) => Gl.Uniform4fv(Place(name), 1, &value.X);

    /// <summary>A matrix for row vectors is, read by columns, the one for column vectors that shaders expect.</summary>
    public void Set(string name, Matrix4x4 value) => Gl.UniformMatrix4fv(Place(name), 1, 0, &value.M11);

    /// <summary>Gives it a texture, in the next free slot.</summary>
    public void SetTexture(string name, int texture, int kind = GL_TEXTURE_2D)
    {
        int place = Place(name);
        if (place < 0) return;
        Gl.ActiveTexture(GL_TEXTURE0 + textures);
        Gl.BindTexture(kind, texture);
        Gl.Uniform1i(place, textures++);
    }
}
