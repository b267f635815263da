namespace Engine;

/// <summary>What plays clips on its node. All of them move on in one pass of the step, in order of creation.</summary>
public abstract class Mover : Component
{
    static readonly List<Mover> all = [];
    static int lastPass;
    int lastMove = -1;

    private protected Mover() { }

    /// <summary>This step's pass is over for it, so that what starts now must not wait for the next one.</summary>
    private protected bool IsLate => lastMove == Time.Frame || lastPass == Time.Frame;

    private protected abstract void Move(float delta);

    protected internal override void Created() => all.Add(this);

    internal static void Step()
    {
        for (int i = 0; i < all.Count; i++)
        {
            var m = all[i];
            if (!m.IsActive || World.IsFrozen(m.Node)) continue;
            m.lastMove = Time.Frame;
            try { m.Move(Time.Delta); }
            catch (Exception e) { Log.Fault($"The clips of {m.Node}", e); }
        }
        lastPass = Time.Frame;
        all.RemoveAll(static m => m.IsGone);
    }

    internal static void Reset()
    {
        all.Clear();
        lastPass = 0;
    }
}
