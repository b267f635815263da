using System.Numerics;

namespace Engine;

/// <summary>Which way a particle shows its face: to the eye, to the eye but drawn out along its way, or wherever it tumbles.</summary>
public enum Facing { Eye, Way, Free }

/// <summary>Where particles come from: a disc, spreading forwards; a ball, outwards; or anywhere in a box, forwards.</summary>
public enum Source { Cone, Ball, Box }

/// <summary>One particle, ready to be drawn. The game may change its place and speed while it lives.</summary>
public struct Particle
{
    public Vector3 At, Speed;           // in the space of the system's Frame
    public float Size;                  // width in the world
    public float Turn;                  // degrees, about the line of sight or its own axis
    public Vector3 Axis;
    public Color Colour;
    internal float Age, Life, Spin, FirstSize, Phase;
    internal Color FirstColour;
}

/// <summary>
/// Many small things that fly, such as confetti, smoke, sparks or splinters. They leave along the node's forward and are computed
/// by steps, so that the game can ask for them without a window.
/// </summary>
public sealed class Particles : Component, IChecked
{
    const float Pull = 30;              // gravity in units/s², as for bodies

    public string Sprite = "";          // none: a soft round spot
    public string Model = "";           // each particle is such a model instead
    public Facing Facing;
    public float Stretch = 1;           // height as a multiple of the width; it lies along the way of what is drawn out
    public bool Glow;                   // adds its light to the picture

    public bool Auto = true;            // plays whenever it is shown
    public float Delay, Seconds = 1;    // before and while it brings forth
    public bool Loop;
    public bool Warm;                   // starts as if it had played for long
    public int Burst, Max = 100;        // all at once; most that live at a time
    public float Rate;                  // a second

    public Source Source;
    public float Radius, Angle = 20;    // of the disc or ball; degrees off forward
    public Vector3 Box = Vector3.One;

    public Vector2 Life = Vector2.One;  // from, to: each particle takes its own between them
    public Vector2 Speed = Vector2.One, Size = Vector2.One, Spin;
    public float Gravity, Drag, Sway;   // Gravity 1 falls like everything else; Sway wanders, in units/s
    public float Wind;                  // units/s that the wind of the place carries it, for each unit of its strength
    public Color[] Colours = [];        // each takes one
    public Curve? Growth, Fade;         // size and colour over its life (0 to 1), as factors
    public bool Carried;                // moves with the node
    public Node? Floor;                 // comes to rest at the height of this node
    public float Bounce = .3f;

    const int Unseen = 60;              // steps at most in which a warm one plays what was before

    Particle[] all = [];
    float time, owed;
    bool waits;                         // for the start of a run
    Vector3 last;                       // where the node was

    /// <summary>Brings forth more, or waits to.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Number of living particles.</summary>
    public int Count { get; private set; }

    /// <summary>The living particles, to read and to change.</summary>
    public Span<Particle> Live => all.AsSpan(0, Count);

    /// <summary>From the space of the particles to the world.</summary>
    public Matrix4x4 Frame => Carried ? Node.ToWorld : Matrix4x4.Identity;

    /// <summary>Seconds until nothing is left of one run.</summary>
    public float Length => Delay + Seconds + Life.Y;

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Sprite != "" && Resources.Load<Engine.Sprite>(Sprite) == null ? $"there is no sprite {Sprite}" : null;

    protected internal override void Created() => Picture.Await(Model != "" ? Model : Sprite, isSprite: Model == "");

    protected internal override void Enabled()
    {
        Picture.Particles.Add(this);
        if (Auto) Play();
    }

    protected internal override void Disabled()
    {
        Picture.Particles.Remove(this);
        Stop();
        Count = 0;
    }

    /// <summary>Plays from the start; what still flies goes on.</summary>
    public void Play()
    {
        (time, owed, waits, IsPlaying) = (0, 0, true, true);
        if (!Warm || Count > 0) return;
        float step = Time.Step * MathF.Ceiling(Life.Y / Time.Step / Unseen);
        for (float t = 0; t < Life.Y; t += step) Step(step);
    }

    /// <summary>Brings forth no more; what flies ends its life.</summary>
    public void Stop() => IsPlaying = false;

    // ---------------------------------------------------------------- the step

    internal void Step(float delta)
    {
        if (Count > 0) Move(delta);
        if (IsPlaying) Bear(delta);
        last = Node.Position;
    }

    void Bear(float delta)
    {
        if (waits || Node.JumpedAt == Time.Frame) last = Node.Position;
        time += delta;
        if (time < Delay - 1e-4f) return;
        int births = waits ? Burst : 0;
        waits = false;
        owed += Rate * delta;
        births += (int)owed;
        owed -= (int)owed;
        if (all.Length < Max) Array.Resize(ref all, Max);
        for (; births > 0 && Count < Max; births--) all[Count++] = Make();
        if (time < Delay + Seconds - 1e-4f) return;
        time = Delay;
        waits = IsPlaying = Loop;
    }

    void Move(float delta)
    {
        float brake = 1 / (1 + Drag * delta), fall = Gravity * Pull * delta, floor = Floor?.Position.Y ?? float.MinValue;
        var drift = Picture.Wind * (Wind * delta);
        int left = 0;
        for (int i = 0; i < Count; i++)
        {
            ref var p = ref all[i];
            p.Age += delta;
            if (p.Age >= p.Life) continue;
            p.Speed.Y -= fall;
            p.Speed *= brake;
            p.At += p.Speed * delta + drift;
            if (Sway != 0) p.At += Sway * delta * new Vector3(MathF.Sin(p.Age * 5 + p.Phase), 0, MathF.Cos(p.Age * 4 + p.Phase * 3));
            p.Turn += p.Spin * delta;
            if (p.At.Y < floor) Land(ref p, floor);
            float k = p.Age / p.Life;
            p.Size = p.FirstSize * (Growth?.Number(k) ?? 1);
            if (Fade != null) p.Colour = Tint(p.FirstColour, Fade.Colour(k));
            if (left != i) all[left] = p;
            left++;
        }
        Count = left;
    }

    void Land(ref Particle p, float floor)
    {
        p.At.Y = floor;
        p.Speed = new Vector3(p.Speed.X, -p.Speed.Y * Bounce, p.Speed.Z) * .7f;
        p.Spin *= .5f;
    }

    Particle Make()
    {
        float scale = MathF.Abs(Node.WorldScale.X);
        var (at, way) = Birth();
        if (!Carried)
        {
            var somewhere = Vector3.Lerp(last, Node.Position, Effects.Chance());        // on the way of a fast node
            at = Vector3.Transform(at * scale, Node.Rotation) + somewhere;
            way = Vector3.Transform(way * scale, Node.Rotation);
        }
        var p = new Particle
        {
            At = at,
            Speed = way * Among(Speed),
            Life = MathF.Max(Among(Life), Time.Step),
            FirstSize = Among(Size) * scale,
            Spin = Among(Spin),
            Turn = Facing == Facing.Way ? 0 : Effects.Chance() * 360,
            Axis = Effects.Direction(),
            Phase = Effects.Chance() * MathF.Tau,
            FirstColour = Colours.Length == 0 ? Color.White : Colours[(int)(Effects.Chance() * Colours.Length)],
        };
        p.Size = p.FirstSize * (Growth?.Number(0) ?? 1);
        p.Colour = Fade == null ? p.FirstColour : Tint(p.FirstColour, Fade.Colour(0));
        return p;
    }

    /// <summary>Place and direction of a new particle in the node's own space.</summary>
    (Vector3 At, Vector3 Way) Birth()
    {
        if (Source == Source.Box)
            return (Box * (new Vector3(Effects.Chance(), Effects.Chance(), Effects.Chance()) - new Vector3(.5f)), Vector3.UnitZ);
        if (Source == Source.Ball)
        {
            var outwards = Effects.Direction();
            return (outwards * Radius * Effects.Chance(), outwards);
        }
        float around = Effects.Chance() * MathF.Tau, far = MathF.Sqrt(Effects.Chance());
        var side = new Vector3(MathF.Cos(around), MathF.Sin(around), 0);
        float off = far * Angle * Angles.Degree;
        return (side * Radius * far, side * MathF.Sin(off) + Vector3.UnitZ * MathF.Cos(off));
    }

    static float Among(Vector2 range) => range.X + (range.Y - range.X) * Effects.Chance();
    static Color Tint(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
