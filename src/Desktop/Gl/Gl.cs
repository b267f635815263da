/*
 * Looks up the driver's OpenGL functions by name and keeps them as typed function pointers, so
 * that a call goes straight to native code. The field initialisers run once, in the order they are
 * written, when the class is first used; a GL context must be current by then. Shader, Framebuffer
 * and CardList call through these fields and share the one state that OpenGL keeps: what one of
 * them binds stays bound for the next. The aliases name common signatures, with a number for how
 * many ints they take.
 */
using System.Runtime.InteropServices;
using System.Text;
using unsafe Do = delegate* unmanaged<void>;
using unsafe Do1 = delegate* unmanaged<int, void>;
using unsafe Do2 = delegate* unmanaged<int, int, void>;
using unsafe Do3 = delegate* unmanaged<int, int, int, void>;
using unsafe Do4 = delegate* unmanaged<int, int, int, int, void>;
using unsafe Do5 = delegate* unmanaged<int, int, int, int, int, void>;
using unsafe Do6 = delegate* unmanaged<int, int, int, int, int, int, void>;
using unsafe Floats = delegate* unmanaged<int, int, float*, void>;
using unsafe Make = delegate* unmanaged<int, int*, void>;

namespace Desktop;

/// <summary>
/// OpenGL 3.3 under its own names, as far as the renderer needs it. Truth values are passed as 0 and 1. The functions are
/// there as soon as a window is open.
/// </summary>
static unsafe class Gl
{
    // state
    public static readonly Do1 Enable = (Do1)Find("glEnable"), Disable = (Do1)Find("glDisable");
    public static readonly Do1 CullFace = (Do1)Find("glCullFace"), FrontFace = (Do1)Find("glFrontFace");
    /// <summary>
    /// DepthMask and ColorMask hold for Clear as well: while a mask is 0, clearing leaves those
    /// values as they were.
    /// </summary>
    public static readonly Do1 DepthFunc = (Do1)Find("glDepthFunc"), DepthMask = (Do1)Find("glDepthMask");
    public static readonly Do4 ColorMask = (Do4)Find("glColorMask"), BlendFuncSeparate = (Do4)Find("glBlendFuncSeparate");
    /// <summary>
    /// Floats are passed in other registers than ints, so Do2 can't stand in for this signature.
    /// </summary>
    public static readonly delegate* unmanaged<float, float, void> PolygonOffset = (delegate* unmanaged<float, float, void>)Find("glPolygonOffset");
    /// <summary>
    /// Takes doubles, unlike PolygonOffset; the variant with floats isn't part of OpenGL 3.3.
    /// </summary>
    public static readonly delegate* unmanaged<double, double, void> DepthRange = (delegate* unmanaged<double, double, void>)Find("glDepthRange");
    public static readonly Do4 Viewport = (Do4)Find("glViewport");
    public static readonly Do1 Clear = (Do1)Find("glClear");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor =
        (delegate* unmanaged<float, float, float, float, void>)Find("glClearColor");
    /// <summary>
    /// Has the shape of Make, but its first int says which state is asked for. The target needs
    /// room for the whole answer, such as four ints for the viewport.
    /// </summary>
    public static readonly Make GetIntegerv = (Make)Find("glGetIntegerv");
    /// <summary>
    /// Must stay above Card, whose initialiser calls it: further down, it would still be null at
    /// that moment.
    /// </summary>
    public static readonly delegate* unmanaged<int, byte*> GetString = (delegate* unmanaged<int, byte*>)Find("glGetString");
    public static readonly Do Finish = (Do)Find("glFinish");

    // programs
    public static readonly delegate* unmanaged<int, int> CreateShader = (delegate* unmanaged<int, int>)Find("glCreateShader");
    /// <summary>
    /// Takes a count, the texts and their lengths. Shader passes null for the lengths, so each text
    /// has to end with the zero that Bytes appends.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte**, int*, void> ShaderSource =
        (delegate* unmanaged<int, int, byte**, int*, void>)Find("glShaderSource");
    /// <summary>
    /// A shader deleted while attached lives on until its program lets go of it, which is why
    /// Shader may delete it right after attaching.
    /// </summary>
    public static readonly Do1 CompileShader = (Do1)Find("glCompileShader"), DeleteShader = (Do1)Find("glDeleteShader");
    public static readonly delegate* unmanaged<int> CreateProgram = (delegate* unmanaged<int>)Find("glCreateProgram");
    public static readonly Do2 AttachShader = (Do2)Find("glAttachShader");
    public static readonly Do1 LinkProgram = (Do1)Find("glLinkProgram"), UseProgram = (Do1)Find("glUseProgram");
    public static readonly delegate* unmanaged<int, int, int*, void>
        GetShaderiv = (delegate* unmanaged<int, int, int*, void>)Find("glGetShaderiv"),
        GetProgramiv = (delegate* unmanaged<int, int, int*, void>)Find("glGetProgramiv");
    /// <summary>
    /// The second int is the room in the buffer, and the int pointer receives the length written
    /// without the closing zero. Shader cuts its text there.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int*, byte*, void>
        GetShaderInfoLog = (delegate* unmanaged<int, int, int*, byte*, void>)Find("glGetShaderInfoLog"),
        GetProgramInfoLog = (delegate* unmanaged<int, int, int*, byte*, void>)Find("glGetProgramInfoLog");
    public static readonly delegate* unmanaged<int, byte*, int> GetUniformLocation =
        (delegate* unmanaged<int, byte*, int>)Find("glGetUniformLocation");
    /// <summary>
    /// The Uniform functions name no program: they write to the one last given to UseProgram.
    /// </summary>
    public static readonly Do2 Uniform1i = (Do2)Find("glUniform1i");
    /// <summary>
    /// The second int counts vectors, not floats: one Vector3 is passed as 1, though three floats
    /// are read.
    /// </summary>
    public static readonly Floats Uniform1fv = (Floats)Find("glUniform1fv"), Uniform2fv = (Floats)Find("glUniform2fv");
    public static readonly Floats Uniform3fv = (Floats)Find("glUniform3fv"), Uniform4fv = (Floats)Find("glUniform4fv");
    public static readonly delegate* unmanaged<int, int, int, float*, void> UniformMatrix4fv =
        (delegate* unmanaged<int, int, int, float*, void>)Find("glUniformMatrix4fv");

    // vertices
    public static readonly Make GenVertexArrays = (Make)Find("glGenVertexArrays"), GenBuffers = (Make)Find("glGenBuffers");
    public static readonly Make DeleteVertexArrays = (Make)Find("glDeleteVertexArrays"), DeleteBuffers = (Make)Find("glDeleteBuffers");
    public static readonly Do1 BindVertexArray = (Do1)Find("glBindVertexArray");
    public static readonly Do2 BindBuffer = (Do2)Find("glBindBuffer");
    /// <summary>
    /// The size is in bytes and as wide as a pointer.
    /// </summary>
    public static readonly delegate* unmanaged<int, nint, void*, int, void> BufferData =
        (delegate* unmanaged<int, nint, void*, int, void>)Find("glBufferData");
    public static readonly Do1 EnableVertexAttribArray = (Do1)Find("glEnableVertexAttribArray");
    /// <summary>
    /// The last argument is an offset in bytes into the bound buffer, not an address. The fourth
    /// int is a truth value, for scaling whole numbers to fractions.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, nint, void> VertexAttribPointer =
        (delegate* unmanaged<int, int, int, int, int, nint, void>)Find("glVertexAttribPointer");
    /// <summary>
    /// Keeps whole numbers whole for the shader, so it has no such truth value and takes one int
    /// less.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, nint, void> VertexAttribIPointer =
        (delegate* unmanaged<int, int, int, int, nint, void>)Find("glVertexAttribIPointer");
    public static readonly Do3 DrawArrays = (Do3)Find("glDrawArrays");
    public static readonly Do4 DrawArraysInstanced = (Do4)Find("glDrawArraysInstanced");
    /// <summary>
    /// The nint is an offset in bytes into the bound index buffer, and the last int is added to
    /// each index read.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, nint, int, int, void> DrawElementsInstancedBaseVertex =
        (delegate* unmanaged<int, int, int, nint, int, int, void>)Find("glDrawElementsInstancedBaseVertex");

    // textures
    public static readonly Make GenTextures = (Make)Find("glGenTextures"), DeleteTextures = (Make)Find("glDeleteTextures");
    public static readonly Do1 ActiveTexture = (Do1)Find("glActiveTexture"), GenerateMipmap = (Do1)Find("glGenerateMipmap");
    public static readonly Do2 BindTexture = (Do2)Find("glBindTexture");
    public static readonly Do3 TexParameteri = (Do3)Find("glTexParameteri"), TexBuffer = (Do3)Find("glTexBuffer");
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>
        TexImage2D = (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)Find("glTexImage2D"),
        TexSubImage2D = (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)Find("glTexSubImage2D");

    // framebuffers
    public static readonly Make GenFramebuffers = (Make)Find("glGenFramebuffers");
    /// <summary>
    /// GL_FRAMEBUFFER binds for reading and drawing at once. CopyDepth binds the two apart and then
    /// joins them again.
    /// </summary>
    public static readonly Do2 BindFramebuffer = (Do2)Find("glBindFramebuffer");
    public static readonly Do5 FramebufferTexture2D = (Do5)Find("glFramebufferTexture2D");
    public static readonly Do1 DrawBuffer = (Do1)Find("glDrawBuffer"), ReadBuffer = (Do1)Find("glReadBuffer");
    public static readonly delegate* unmanaged<int, int> CheckFramebufferStatus = (delegate* unmanaged<int, int>)Find("glCheckFramebufferStatus");
    /// <summary>
    /// Takes corners, not sizes: 30 pixels from x = 10 are passed as 10 and 40.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
    public static readonly delegate* unmanaged<int, int, int, int, int, int, void*, void> ReadPixels =
        (delegate* unmanaged<int, int, int, int, int, int, void*, void>)Find("glReadPixels");

    // measuring
    public static readonly Make GenQueries = (Make)Find("glGenQueries");
    public static readonly Do2 BeginQuery = (Do2)Find("glBeginQuery");
    /// <summary>
    /// Takes the kind of query, not its name, which BeginQuery was given.
    /// </summary>
    public static readonly Do1 EndQuery = (Do1)Find("glEndQuery");
    public static readonly delegate* unmanaged<int, int, int*, void> GetQueryObjectiv =
        (delegate* unmanaged<int, int, int*, void>)Find("glGetQueryObjectiv");

    /// <summary>
    /// Neither the name nor the signature it is cast to is checked by the compiler, so both must
    /// match OpenGL exactly.
    /// </summary>
    static nint Find(string name) => SDL_GL_GetProcAddress(name);

    /// <summary>A text as the driver reads it, with a zero behind.</summary>
    public static byte[] Bytes(string text) => [.. Encoding.UTF8.GetBytes(text), 0];

    /// <summary>What draws, by its driver's name.</summary>
    public static string Card { get; } = Marshal.PtrToStringUTF8((nint)GetString(GL_RENDERER)) ?? "";

    /// <summary>No card draws, but the processor.</summary>
    public static bool IsSoftware => Card.Contains("llvmpipe") || Card.Contains("softpipe") || Card.Contains("SwiftShader") || Card.Contains("Basic Render");

    /// <summary>A new buffer, texture or whatever the function makes.</summary>
    public static int One(Make make)
    {
        int name;
        // The 1 asks for one name, written to the local. GetIntegerv and the Delete functions
        // would compile here too, but they make nothing.
        make(1, &name);
        return name;
    }
}
