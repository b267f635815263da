/*
 * Loads what a target answers with, by status, from texts of names, and picks from it when a shot
 * arrives. The base keeps the assets that were found; TargetFx makes hidden copies of them, and
 * TargetAudioPool sets apart the sounds meant for one part. PartsAnswer fills both when it is
 * created, then turns the collider of each shot into a part number that chooses effect and sound.
 * Before load, lookups give null.
 */
using Engine;
using QV.Data;

/// <summary>What happens to a target.</summary>
public enum TargetEffStatus { Active, Hit, HitBase, Death }

/// <summary>What belongs to each of it, as a text names it: "stars,glass".</summary>
public abstract class TargetEffectObject<T>(string folder) where T : class
{
    protected readonly Dictionary<TargetEffStatus, T[]> m_FxSampe = [];

    public virtual void load(TargetEffStatus status, string SpecOne)
    {
        // An empty text leaves the status as it was. Names that find nothing are logged and
        // dropped, so the array can be shorter than the list, even empty.
        if (!CommonDefines.IsEmptyString(SpecOne)) m_FxSampe[status] = [.. SpecOne.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Find).OfType<T>()];
    }

    protected T? Find(string name)
    {
        var found = Resources.Load<T>(folder + name);
        if (found == null) Log.Error($"fullpath : {folder}{name}");
        return found;
    }

    public T[]? getTargetEffect(TargetEffStatus status) => m_FxSampe.GetValueOrDefault(status);
    public virtual void clearAll() => m_FxSampe.Clear();
}

/// <summary>Effects, which wait in the field until they are needed. A hit has one for each part: "0,1&amp;stars,glass".</summary>
public sealed class TargetFx() : TargetEffectObject<Node>("Effects/")
{
    readonly Dictionary<TargetEffStatus, Node[]> m_FxGameObj = [];
    /// <summary>
    /// By part number. Several parts may share one node, which m_FxGameObj holds as well.
    /// </summary>
    readonly Dictionary<int, Node> mHitFx = [];

    /// <summary>On which they hang.</summary>
    public Node? parent { get; set; }

    public override void load(TargetEffStatus status, string SpecOne)
    {
        if (status == TargetEffStatus.Hit) onlyLoadHit(SpecOne);
        else generallyLoad(status, SpecOne);
    }

    public void generallyLoad(TargetEffStatus status, string SpecOne)
    {
        base.load(status, SpecOne);
        // When nothing was loaded this stores an empty array, so onlyLoadHit can index the status
        // without a check.
        m_FxGameObj[status] = [.. (getTargetEffect(status) ?? []).Select(sample => sample.Instantiate(parent))];
        foreach (var effect in m_FxGameObj[status]) effect.Shown = false;
    }

    public void onlyLoadHit(string SpecOne)
    {
        // Needs exactly one "&" with names after it; any other text loads nothing.
        if (SpecOne.Split('&') is not [var parts, { Length: > 0 } names]) return;
        string[] all = names.Split(',');
        // One copy for each different name: "0,1,2&stars,glass,stars" makes two, and parts 0 and 2
        // share the stars.
        generallyLoad(TargetEffStatus.Hit, string.Join(',', all.Distinct()));
        // Pairs by position and stops at the shorter list. The start of a copy's name is enough to
        // match, and a part that is no number counts as 0.
        foreach (var (part, name) in parts.Split(',').Zip(all))
            if (m_FxGameObj[TargetEffStatus.Hit].FirstOrDefault(effect => effect.Name.StartsWith(name, StringComparison.Ordinal)) is { } found)
                mHitFx[int.TryParse(part, out int number) ? number : 0] = found;
    }

    public Node[]? getFxList(TargetEffStatus status) => m_FxGameObj.GetValueOrDefault(status);

    /// <summary>What a part answers a hit with; what has none answers like the first one.</summary>
    public Node? getFxList(TargetEffStatus status, int scoreIdx) =>
        status != TargetEffStatus.Hit ? null : mHitFx.GetValueOrDefault(scoreIdx) ?? mHitFx.GetValueOrDefault(0);

    public override void clearAll()
    {
        base.clearAll();
        // Destroys the copies through this table alone, since mHitFx only points at the same
        // nodes.
        foreach (var effect in m_FxGameObj.Values.SelectMany(static all => all)) effect.Destroy();
        m_FxGameObj.Clear();
        mHitFx.Clear();
    }
}

/// <summary>Sounds, some of them for one part alone: "hit_tin,hit_bottle@1".</summary>
public sealed class TargetAudioPool() : TargetEffectObject<SoundClip>("Sound/")
{
    readonly Dictionary<(TargetEffStatus, int), SoundClip> m_Audios = [];

    public override void load(TargetEffStatus status, string SpecOne)
    {
        if (CommonDefines.IsEmptyString(SpecOne)) return;
        // From "hit_tin,hit_bottle@1", hit_tin becomes plain and hit_bottle is kept for part 1. A
        // key of 0, or one that is no number, makes the name plain, too.
        List<string> plain = [];
        foreach (string entry in SpecOne.Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split('@') is not [var name, var key]) plain.Add(entry);
            else if (!int.TryParse(key, out int part) || part == 0) plain.Add(name);
            else if (Find(name) is { } clip) m_Audios[(status, part)] = clip;
        m_FxSampe[status] = [.. plain.Select(Find).OfType<SoundClip>()];
    }

    /// <summary>
    /// A part without a sound of its own, or an index of -1, gets a random plain one.
    /// </summary>
    public SoundClip? getTargetEffect(TargetEffStatus status, int index) => m_Audios.GetValueOrDefault((status, index)) ?? getRandomTargetEffect(status);

    public SoundClip? getRandomTargetEffect(TargetEffStatus status) => getTargetEffect(status) is { Length: > 0 } all ? all[Chance.Below(all.Length)] : null;

    public override void clearAll()
    {
        base.clearAll();
        m_Audios.Clear();
    }
}

/// <summary>A heap of odds and ends, each of which answers in its own way, as two texts tell.</summary>
public sealed class PartsAnswer : ToyTarget
{
    public string HitFx = "", HitSounds = "";

    readonly TargetFx fxPool = new();
    readonly TargetAudioPool audioPool = new();

    protected override void Created()
    {
        base.Created();
        fxPool.load(TargetEffStatus.Hit, HitFx);
        // Kept under HitBase, the status that playEffect asks for; the effects use Hit.
        audioPool.load(TargetEffStatus.HitBase, HitSounds);
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        fxPool.clearAll();
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        // Comes before the base call, so the clip is already chosen when that runs.
        playEffect(sr);
        return base.hit(sr, data, life);
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        playEffect(sr);
        return base.death(sr, data);
    }

    void playEffect(ShootResult? sr)
    {
        // A death without a shot shows no effect and leaves the clip as it is.
        if (sr == null || targetObj?.targetCtrl is not { } parts) return;
        // Gives -1 for a collider that is no zone; then the effect of part 0 and a plain sound
        // answer.
        int part = parts.colliders.FindIndex(zone => zone.collider == sr.hitCollider);
        Get<SoundSource>()?.Clip = audioPool.getTargetEffect(TargetEffStatus.HitBase, part);
        if (fxPool.getFxList(TargetEffStatus.Hit, part) is { } effect) Play(effect, sr.hitRealPos, Angles.Look(-sr.hitNormal));
    }
}
