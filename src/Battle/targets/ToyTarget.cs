using System.Numerics;
using Engine;

/// <summary>
/// How an ordinary toy takes a hit: it sounds, something flies off, and it breaks into pieces, falls apart, plays its end, or is
/// simply gone.
/// </summary>
public class ToyTarget : AnimationPlayer
{
    const float Push = 8;               // what pieces take over of a shot's way, a second
    const float Gone = 2;               // seconds until nothing of it is heard or seen
    const float LiesDown = .25f;
    const float Apart = .12f;           // seconds between the sounds of what breaks at once
    const int Rim = 5, Middle = 15;     // points for the worst hit and for the best
    const float Near = .45f, Far = .75f;        // and where these lie on a toy that pays the same everywhere, in shares of its half
    const float Dull = .76f, Soft = .65f, Bright = 1.18f, Under = .8f;
    const float Burst = 1.7f, Crumble = .5f;    // what flies off after the best hit and after the worst

    /// <summary>How well a toy was hit. The worst hit sounds duller and breaks little off; the best one rings a bell, and stars fly.</summary>
    protected enum Part { Edge, Between, Middle }

    public Node? Effect;                // a template that flies off where it was hit, towards the player
    public Node? Bang;                  // another one that plays in its middle when it goes to pieces
    public Node? Extras;                // what it carries, gone with it
    public Color[] Paints = [];         // one for each target in turn
    public SoundSource? AwakeSound;     // heard as long as it is whole

    protected bool isStop;              // a shot flies, and what it does after some time waits

    Node? flying, banging, stars;
    SoundSource? bell;
    Vector3 place;
    Color? inside;                      // the colour of what flies off
    bool isDown;

    /// <summary>What can go to pieces does so with the first hit.</summary>
    public override bool IsFragile => Get<Breakable>() != null;

    protected override void Created()
    {
        place = Node.LocalPosition;
        (flying, banging) = (Hidden(Effect), Hidden(Bang));
    }

    protected override void Destroyed()
    {
        flying?.Destroy();
        banging?.Destroy();
        stars?.Destroy();
    }

    /// <summary>Whole, and in its own colour.</summary>
    public override float idle()
    {
        if (Get<Mesh>() is { } mesh)
        {
            mesh.On = true;
            if (Paints.Length > 0 && targetObj != null) mesh.Paint = Paints[targetObj.m_targetData.ID % Paints.Length];
            if (mesh.Paint is { } paint && paint != inside)
            {
                inside = paint;
                Fill(flying, paint);
                Fill(banging, paint);
            }
        }
        if (isDown) Mend();
        AwakeSound?.Play();
        return Get<ClipPlayer>()?.Play("idle") ?? 0;
    }

    /// <summary>Somebody else's turn: who can lie down does so.</summary>
    public override float wait() => Get<ClipPlayer>()?.Play("wait", LiesDown) ?? 0;

    void Mend()
    {
        isDown = false;
        if (Extras != null) Extras.Shown = true;
        Get<Breakable>()?.Mend();
        Get<LooseParts>()?.Mend();
        Get<ClipPlayer>()?.Stop();
        (Node.LocalPosition, Node.LocalAngles, Node.LocalScale) = (place, Vector3.Zero, Vector3.One);
        if (Get<ClipPlayer>() is { Auto: true } player) player.Play();
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Answer(sr);
        if (Get<ClipPlayer>() is not { } player) return 0;
        float shows = player.Play("hit");
        if (player.Auto && shows > 0) Later(shows, GoOn);
        return shows;
    }

    /// <summary>Back to what it does all the time.</summary>
    protected void GoOn()
    {
        if (!isDown && Get<ClipPlayer>() is { IsPlaying: false } player) player.Play();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        isDown = true;
        AwakeSound?.Stop();
        Answer(sr);
        if (Extras != null) Extras.Shown = false;
        if (banging.Exists()) Play(banging, (targetObj?.ModelCenter ?? Node).Position, Quaternion.Identity);
        var (point, push) = (sr?.hitRealPos ?? Node.Position, (sr?.hitNormal ?? default) * (PartOf(sr) == Part.Edge ? Push * Crumble : Push));
        if (Get<Breakable>() is { } whole) whole.Break(point, push);
        else if (Get<LooseParts>() is { All.Length: > 0 } loose)
        {
            loose.DropAll(push);
            return loose.Seconds;
        }
        else if (Get<ClipPlayer>()?.Play("death") is > 0 and float falls) return falls;
        else if (Get<Mesh>() is { } mesh) mesh.On = false;
        return Gone;
    }

    public override bool PauseAnimation() => PauseAnimation(0);

    public override bool PauseAnimation(float factor)
    {
        isStop = factor == 0;
        return false;
    }

    public override bool IsAnimPause() => isStop;

    /// <summary>What is heard and seen at once where it was hit.</summary>
    protected void Answer(ShootResult? sr)
    {
        float wait = (sr?.sequence ?? 0) * Apart;
        var part = PartOf(sr);
        if (Get<SoundSource>() is { } sound)
        {
            (sound.Pitch, sound.Volume) = part switch { Part.Edge => (Dull, Soft), Part.Middle => (Bright, Under), _ => (1, 1) };
            sound.Play(wait);
        }
        if (part == Part.Middle)
        {
            (bell ??= NewBell()).Play(wait);
            stars ??= Hidden(Resources.Load<Node>("Effects/stars"));
            if (stars.Exists()) Play(stars, sr!.hitRealPos, Angles.Look(-sr.hitNormal));
        }
        if (!flying.Exists() || sr == null) return;
        flying.LocalScale = new(Strength(part));
        Play(flying, sr.hitRealPos, Angles.Look(-sr.hitNormal));
    }

    static float Strength(Part part) => part switch { Part.Edge => Crumble, Part.Middle => Burst, _ => 1 };

    /// <summary>Points tell it where parts differ in them, and the place does where they don't.</summary>
    Part PartOf(ShootResult? sr)
    {
        if (sr?.hitScore >= Middle) return Part.Middle;
        if (sr?.hitCollider is not { } zone || !zone.Exists() || HasBetter(sr.hitScore, zone.Bounds)) return sr?.hitScore == Rim ? Part.Edge : Part.Between;
        var (bounds, aside) = (zone.Bounds, sr.hitRealPos - zone.Bounds.Centre);
        aside -= sr.hitNormal * Vector3.Dot(aside, sr.hitNormal);
        var share = Vector3.Abs(aside) * 2 / Vector3.Max(bounds.Size, new(.01f));
        return MathF.Max(share.X, share.Y) switch { > Far => Part.Edge, < Near => Part.Middle, _ => Part.Between };
    }

    /// <summary>The worst of several parts has no best place, and the middle of a ring is the next ring.</summary>
    bool HasBetter(int score, Bounds zone)
    {
        foreach (var other in targetObj?.targetCtrl?.colliders ?? [])
            if (other.score > score && (score == Rim || other.collider is { } better && Vector3.Distance(better.Bounds.Centre, zone.Centre) < zone.Size.Y / 4)) return true;
        return false;
    }

    /// <summary>What comes off or out of a thing is as colourful as that, unless the effect knows better.</summary>
    static void Fill(Node? effect, Color paint)
    {
        if (!effect.Exists()) return;
        foreach (var drops in effect.GetAll<Particles>(hidden: true))
            if (drops.Colours.Length == 0) drops.Colours = [paint, Color.Lerp(paint, Color.White, .35f), Color.Lerp(paint, Color.White, .7f)];
    }

    SoundSource NewBell() => (SoundSource)Node.Add(new SoundSource
    {
        Clip = Resources.Load<SoundClip>("Sound/hit_middle"), Placed = true,
    });

    protected static void Play(Node effect, Vector3 at, Quaternion turn)
    {
        (effect.Position, effect.Rotation) = (at, turn);
        if (effect.Shown) effect.PlayEffects();
        else effect.Shown = true;
        effect.Get<SoundSource>()?.Play();
    }
}
