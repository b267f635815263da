using System.Numerics;
using Engine;
using vettle;

/// <summary>Which shadows a machine can afford.</summary>
public enum Shadow_Feature { Disable_Shadow, Hard_Shadow, Soft_Shadow }

/// <summary>The meshes of a target: what shadows they cast, and how they blink for somebody who looks for them.</summary>
public sealed class TargetRendererGather : Component
{
    public const string NO_SHADOW = "Unlit/NoShadowPlanar", HARD_SHADOW = "Unlit/HardShadowPlanar", SOFT_SHADOW = "Unlit/SoftShadowPlanar";

    const float flashTimer = .2f, coolTime = 20, Lit = 2.2f;
    static readonly float[] swings = [.5f, 1.3f, .5f, 1.3f, .5f, 1];        // brightness, one after the other

    public List<Mesh> Renderers = [];           // none: all of the model
    public List<Mesh> flashRenders = [];

    Tween? glint;

    public TargetObject? targetObj { get; set; }

    protected override void Created()
    {
        if (Renderers.Count == 0) Node.GetAll(Renderers);
        if (flashRenders.Count == 0) flashRenders.AddRange(Renderers);
    }

    /// <summary>Gives each mesh the kind of shadow that suits the machine, and the height above which it fades.</summary>
    public void ApplyShadow(Shadow_Feature feature, IBaseField field, float targetHeight, float groundHeight)
    {
        foreach (var mesh in Renderers)
        {
            if (mesh.Material.Shader is not ("" or NO_SHADOW or HARD_SHADOW or SOFT_SHADOW)) continue;
            var material = mesh.OwnMaterial();
            material.Shader = feature switch
            {
                Shadow_Feature.Disable_Shadow => NO_SHADOW,
                Shadow_Feature.Hard_Shadow => HARD_SHADOW,
                _ => SOFT_SHADOW,
            };
            if (feature == Shadow_Feature.Disable_Shadow) continue;
            if (feature == Shadow_Feature.Soft_Shadow) material.Keywords.Add("_FadeByHeight");
            material.Values["_LightDir"] = new(field.sunDirection, groundHeight != 0 ? groundHeight : targetHeight);
            material.Values["_ShadowColor"] = field.shadowColor.ToVector();
        }
    }

    // ---------------------------------------------------------------- blinking

    float Brightness
    {
        get => flashRenders[0].Material.Value("_MainTexInt", Vector4.One).X;
        set { foreach (var mesh in flashRenders) mesh.OwnMaterial().Values["_MainTexInt"] = new(value); }
    }

    /// <summary>Lights up for a moment: it was hit, and stands.</summary>
    public void Glint()
    {
        if (flashRenders.Count == 0) return;
        glint?.Cancel();
        Brightness = Lit;
        glint = Tween.To(this, static g => g.Brightness, static (g, b) => g.Brightness = b, 1, flashTimer);
    }

    /// <summary>Blinks now and then, for as long as it stands.</summary>
    public void PlayFlashAni()
    {
        if (flashRenders.Count > 0) Start(Flash());
    }

    IEnumerator<Wait> Flash()
    {
        while (true)
        {
            foreach (float goal in swings)
            {
                if (targetObj is not { IsDead: false }) yield break;
                Tween.To(this, static g => g.Brightness, static (g, b) => g.Brightness = b, goal, flashTimer);
                yield return Wait.Seconds(flashTimer);
            }
            yield return Wait.Seconds(coolTime);
        }
    }
}
