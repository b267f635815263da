using Engine;

namespace Workbench;

/// <summary>Stands beside a camera, and sends a line of light outwards: it meets at once whatever is equally far from the eye.</summary>
public sealed class ScanEffectController : Component
{
    public float velocity = 50;                 // units a second
    public float scanDuring = 2;                // seconds

    readonly Material scanMat = new() { Shader = "Scan", Values = { ["_Color"] = new(.35f, .95f, 1, .8f) } };
    readonly List<Mesh> met = [];
    float scanTimeDelta;
    bool mIsScanning;

    /// <summary>Scans what the main camera sees. While a line is on its way, there is no other.</summary>
    public static void BeginScan() => Camera.Main?.Node.GetOrAdd<ScanEffectController>().Begin();

    void Begin()
    {
        if (mIsScanning || Get<Camera>() is not { } eye) return;
        (mIsScanning, scanTimeDelta) = (true, 0);
        foreach (var mesh in Picture.Meshes)
        {
            if ((eye.Mask >> mesh.Node.Layer & 1) == 0) continue;
            mesh.Over.Add(scanMat);
            met.Add(mesh);
        }
        Reach();
    }

    protected override void Update()
    {
        if (!mIsScanning) return;
        scanTimeDelta += Time.Delta;
        Reach();
        if (scanTimeDelta > scanDuring) End();
    }

    void Reach() => scanMat.Values["_Amount"] = new(scanTimeDelta * velocity);

    protected override void Disabled() => End();

    void End()
    {
        mIsScanning = false;
        foreach (var mesh in met) mesh.Over.Remove(scanMat);
        met.Clear();
    }
}
