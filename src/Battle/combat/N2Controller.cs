using Engine;

/// <summary>The cloud of a siphon in the night shift: whoever is in it stops and coughs, for as long as it hangs there.</summary>
public sealed class N2Controller : Component
{
    const int Hangs = 3;                        // seconds

    public void InitData(TargetObject emitter) => AddBuff(emitter, Hangs);

    void AddBuff(TargetObject emitter, int left)
    {
        if (left == 0) return;
        BuffAttachManager.AttachBuff(Buff.Coughs, emitter.mTargetMgr.targets, emitter);
        Later(1, () => AddBuff(emitter, left - 1));
    }
}
