using System.Numerics;
using Engine;

/// <summary>
/// Keeps the feet of the figure beside it where they came down, whatever its clips, their blends and a turn of the body would do with them.
/// Legs reach back for that place, hips sink when they are too short, and a foot that is too far from where it belongs makes a step. Who has
/// lost a leg hops on the other one, and then on his seat.
/// </summary>
public sealed class Footing : Component
{
    const float Toe = 1.76f, Heel = .56f;       // where a sole turns, in its heights before and behind the ankle
    const float Sticks = .02f, Free = .05f;     // units above the floor up to which a foot is down, and from which on it is the clip's alone
    const float Far = .13f, Twisted = 26 * Angles.Degree;       // in leg lengths: from there on a step is due
    const float StepTime = .26f, StepHeight = .09f;
    const float Returns = 12, Falls = 10;       // a second: how quickly a foot in the air, and whoever falls, is where the clip has it
    const float Straight = .998f;
    const float Drops = 60;                     // units a second each second, for who has lost both legs
    const float HopLength = 3, HopHeight = .8f, HopSpeed = 2;       // he hops from so many units a second on

    sealed class Leg(Node thigh, Node shin, Node foot, float sole)
    {
        public readonly Node Thigh = thigh, Shin = shin, Foot = foot;
        public readonly float Upper = shin.LocalPosition.Length(), Lower = foot.LocalPosition.Length();
        public readonly Vector3 ToeAt = new(0, -sole, -Toe * sole), HeelAt = new(0, -sole, Heel * sole);
        readonly Node? home = thigh.Parent;

        public (Quaternion Thigh, Quaternion Shin, Quaternion Foot) Posed;      // by the clip
        public Vector3 Shift;                   // from where the clip has the foot to where it is
        public float Turned, Stepping;          // the same for its heading; share of a step that is left
        public float Up;                        // above the floor
        public bool IsSeen, IsDown;
        public Vector3 Ankle, ToeSeen, HeelSeen;
        public Quaternion Sole;
        public float Heading;

        public float Length => Upper + Lower;
        public bool IsOn => Thigh.Parent == home;
    }

    Leg[] legs = [];
    Node hips = null!;
    Vector3 hipsPosed;
    float seat, dropped, dropSpeed;             // its height when it rests on the floor; how far he has come down to it
    float hopped;                               // units
    Vector3 last;
    bool isBent, isFalling;

    protected override void Started()
    {
        if (Get<Mesh>() is not { Data: { } data } mesh) return;
        Node Part(string name) => mesh.Parts.First(p => p.Name == name);
        float Height(string name)
        {
            float height = 0;
            for (int i = Array.FindIndex(data.Parts, p => p.Name == name); i >= 0; i = data.Parts[i].Parent) height += data.Parts[i].At.Y;
            return height;
        }
        hips = Part("hips");
        seat = -data.Parts.First(static p => p.Name == "hips").Low.Y;
        legs = [.. new[] { "L", "R" }.Select(side => new Leg(Part("thigh" + side), Part("shin" + side), Part("foot" + side), Height("foot" + side)))];
    }

    protected override void Enabled()
    {
        foreach (var leg in legs) leg.IsSeen = false;
    }

    /// <summary>From now on he falls as his clip does.</summary>
    public void LetGo() => isFalling = true;

    /// <summary>Gives the joints back as the clip has posed them. Whoever begins another one asks for it, or that would fade from bent legs.</summary>
    public void Unbend()
    {
        if (!isBent || hips.Parent != Node) return;
        isBent = false;
        hips.LocalPosition = hipsPosed;
        foreach (var leg in legs) if (leg.IsOn) (leg.Thigh.LocalRotation, leg.Shin.LocalRotation, leg.Foot.LocalRotation) = leg.Posed;
    }

    protected override void Update() => Unbend();

    protected override void LateUpdate()
    {
        if (legs.Length == 0 || hips.Parent != Node) return;            // he has fallen into his parts
        float sinks = 0, hops = 0;
        for (int i = 0; i < legs.Length; i++)
        {
            var (leg, other) = (legs[i], legs[1 - i]);
            if (!leg.IsOn) continue;
            Place(leg, other);
            if (!other.IsOn && !isFalling) leg.Ankle.Y += hops = leg.Up;
            var way = leg.Thigh.Position + new Vector3(0, hops, 0) - leg.Ankle;
            float reach = leg.Length * Straight, aside = way.X * way.X + way.Z * way.Z;
            sinks = MathF.Max(sinks, way.Y - MathF.Sqrt(MathF.Max(0, reach * reach - aside)));
        }
        if (!legs[0].IsOn && !legs[1].IsOn) (sinks, hops) = (Drop(), Hop());
        (hipsPosed, isBent) = (hips.LocalPosition, true);
        if (sinks != hops) hips.Position += new Vector3(0, hops - sinks, 0);
        foreach (var leg in legs) if (leg.IsOn) Bend(leg);
    }

    /// <summary>How far he has come down to his seat.</summary>
    float Drop()
    {
        dropped += (dropSpeed += Drops * Time.Delta) * Time.Delta;
        return MathF.Min(dropped, hips.Position.Y - Node.Position.Y - seat);
    }

    float Hop()
    {
        float gone = isFalling ? 0 : (Node.Position - last).Length();
        hopped += gone;
        last = Node.Position;
        return HopHeight * MathF.Min(1, gone / (HopSpeed * Time.Step)) * MathF.Abs(MathF.Sin(hopped / HopLength * MathF.PI));
    }

    /// <summary>Decides where a foot is in this step.</summary>
    void Place(Leg leg, Leg other)
    {
        var (at, sole) = (leg.Foot.Position, leg.Foot.Rotation);
        Vector3 toe = Vector3.Transform(leg.ToeAt, sole), heel = Vector3.Transform(leg.HeelAt, sole), ahead = toe - heel;
        float heading = MathF.Atan2(ahead.X, ahead.Z), low = at.Y + MathF.Min(toe.Y, heel.Y) - Node.Position.Y;
        float up = isFalling || low >= Free ? low : MathF.Max(0, (low - Sticks) * Free / (Free - Sticks));
        if (!leg.IsSeen) (leg.Shift, leg.Turned, leg.Stepping, leg.IsSeen) = (default, 0, 0, true);
        else if (isFalling) Return(leg, MathF.Exp(-Falls * Time.Delta));
        else if (leg.Stepping > 0)
        {
            float before = Soft(leg.Stepping);
            leg.Stepping = MathF.Max(0, leg.Stepping - Time.Delta / StepTime);
            Return(leg, Soft(leg.Stepping) / before);
            up += StepHeight * leg.Length * MathF.Sin(MathF.PI * leg.Stepping);
        }
        else
        {
            var (held, turned) = Hold(leg, toe.Y < heel.Y ? (toe, leg.ToeSeen) : (heel, leg.HeelSeen), at, heading);
            float free = MathF.Min(1, up / Free);
            Return(leg, MathF.Exp(-Returns * Time.Delta * free));
            (leg.Shift, leg.Turned) = (Vector3.Lerp(held, leg.Shift, free * free), float.Lerp(turned, leg.Turned, free * free));
            bool isFar = leg.Shift.Length() > Far * leg.Length || MathF.Abs(leg.Turned) > Twisted;
            if (up == 0 && isFar && (other.IsDown || !other.IsOn)) leg.Stepping = 1;
        }
        (leg.Up, leg.IsDown) = (up, up == 0 && leg.Stepping == 0);
        var twist = Quaternion.CreateFromAxisAngle(Vector3.UnitY, leg.Turned);
        (leg.Sole, leg.Heading) = (twist * sole, heading + leg.Turned);
        leg.Ankle = at + leg.Shift + new Vector3(0, up - low, 0);
        (leg.ToeSeen, leg.HeelSeen) = (leg.Ankle + Vector3.Transform(toe, twist), leg.Ankle + Vector3.Transform(heel, twist));
    }

    /// <summary>What keeps the foot as it was seen: it rests on its toe or on its heel, and may only tip over that.</summary>
    static (Vector3 Shift, float Turned) Hold(Leg leg, (Vector3 Way, Vector3 Seen) end, Vector3 ankle, float heading)
    {
        float turned = MathF.IEEERemainder(leg.Heading - heading, MathF.Tau);
        var way = Vector3.Transform(end.Way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, turned));
        return ((end.Seen - ankle - way) with { Y = 0 }, turned);
    }

    static void Return(Leg leg, float left) => (leg.Shift, leg.Turned) = (leg.Shift * left, leg.Turned * left);

    static float Soft(float share) => share * share * (3 - 2 * share);

    /// <summary>Bends the knee until the leg is as long as the way to the ankle, and turns it there.</summary>
    static void Bend(Leg leg)
    {
        leg.Posed = (leg.Thigh.LocalRotation, leg.Shin.LocalRotation, leg.Foot.LocalRotation);
        Vector3 top = leg.Thigh.Position, way = leg.Ankle - top;
        float length = MathF.Min(way.Length(), leg.Length * Straight);
        float cos = (leg.Upper * leg.Upper + leg.Lower * leg.Lower - length * length) / (2 * leg.Upper * leg.Lower);
        leg.Shin.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.Acos(Math.Clamp(cos, -1, 1)) - MathF.PI);
        leg.Thigh.Rotation = Between(leg.Foot.Position - top, way) * leg.Thigh.Rotation;
        leg.Foot.Rotation = leg.Sole;
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to)
    {
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        return Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));
    }
}
