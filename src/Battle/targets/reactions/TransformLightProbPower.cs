using Engine;

/// <summary>Lets the light that lies on a thing swing, once a second.</summary>
public sealed class TransformLightProbPower : Component
{
    public float blinkTime = .5f;               // seconds of each in which it grows
    public float from = .4f, to = .7f;          // shares of that light; it turns back halfway

    Material? mMat;
    float mLastUpdateTime, t;

    protected override void Enabled() => (mMat, mLastUpdateTime, t) = (Get<Mesh>()?.OwnMaterial(), 0, 0);
    protected override void Disabled() => mMat?.Values.Remove("_LightProbeInt");

    protected override void Update()
    {
        if (mMat == null) return;
        mLastUpdateTime += Time.Delta;
        t = Math.Clamp(t + (mLastUpdateTime % 1 < blinkTime ? Time.Delta : -Time.Delta), 0, 1);
        mMat.Values["_LightProbeInt"] = new(from + t * (to - from));
    }
}
