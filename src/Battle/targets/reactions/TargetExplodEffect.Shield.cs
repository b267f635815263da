using System.Numerics;
using Engine;
using QVCore;

// What shines around her: a force field after a hit that she survives, fireworks when she is beside herself with joy.
public sealed partial class TargetExplodEffect
{
    const float FireworksLast = 4;

    public List<Mesh> UnderShield = [];                 // her body, which the force field covers
    public Material? MaterialShield;
    public float SpeedOnOff = .01f;                     // opacity that it gains and loses a second
    public float ShieldShowTime = .3f;                  // seconds at its full strength
    public Node? fireworksEffect;                       // a template
    public Node? goKaleidoscope;                        // where the fireworks begin; shown while she is beside herself
    public Node? handheldObjPoint;                      // what she holds, and puts away meanwhile

    bool hitHumanField;                                 // it is wanted, or still there
    bool isGrowing = true;
    float full, opacity, shown;
    Vector4 colour;

    void PrepareShield()
    {
        if (MaterialShield == null) return;
        MaterialShield = MaterialShield.Copy();         // each of them shines by herself
        colour = MaterialShield.Value("_Color", Vector4.One);
        full = colour.W;
    }

    void UpdateShield()
    {
        if (!hitHumanField || MaterialShield == null) return;
        if (opacity == 0 && isGrowing) foreach (var mesh in UnderShield) mesh.Over.Add(MaterialShield);
        if (isGrowing)
        {
            opacity = MathF.Min(opacity + SpeedOnOff * Time.Delta, full);
            if (opacity == full && (shown += Time.Delta) > ShieldShowTime) isGrowing = false;
        }
        else if ((opacity = MathF.Max(opacity - SpeedOnOff * Time.Delta, 0)) == 0) EndShield();
        MaterialShield.Values["_Color"] = colour with { W = opacity };
    }

    void EndShield()
    {
        foreach (var mesh in UnderShield) mesh.Over.Remove(MaterialShield!);
        (hitHumanField, isGrowing, shown) = (false, true, 0);
    }

    void OnEnterState(string state)
    {
        bool isHigh = state == "highAction";
        if (goKaleidoscope != null) goKaleidoscope.Shown = isHigh;
        if (handheldObjPoint != null) handheldObjPoint.Shown = !isHigh;
    }

    public void PlayFireworksEffects()
    {
        if (fireworksEffect == null) return;
        var fireworks = fireworksEffect.Instantiate();
        var place = goKaleidoscope ?? Node;
        (fireworks.Position, fireworks.Rotation) = (place.Position, place.Rotation);
        fireworks.PlayEffects();
        fireworks.Destroy(FireworksLast);
    }
}

/// <summary>Lets her clips ask for fireworks.</summary>
public sealed class FXAnimationEvent : Component
{
    const QV.Sound.SoundEnum Bang = QV.Sound.SoundEnum.SE_LIPAO;

    public TargetExplodEffect? wemonExplodEffect;

    protected override void Created() => Resources.Load<SoundClip>(SoundClip.Folder + Bang);        // nobody waits for it later

    public void PlayFx()
    {
        if (wemonExplodEffect == null) return;
        wemonExplodEffect.PlayFireworksEffects();
        Core.Sound.PlaySoundfx(Bang);
    }
}
