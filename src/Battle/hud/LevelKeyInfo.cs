using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>A target has dropped a key: it flies to those that the player has.</summary>
public sealed class LevelKeyInfo : Component
{
    const float Falls = 2, Rests = 1, Goes = .2f;           // seconds

    public List<Node> mList = [];

    /// <summary>Shows the keys that are there, and lets the new one follow.</summary>
    public void OnFallKey(Vector3 hitPos, FightFloatingWordContrl words)
    {
        int index = Player.instance.Keys;
        for (int i = 0; i < mList.Count; i++) mList[i].Shown = i < index && index < mList.Count;
        Node.Pop();
        Later(Falls, () =>
        {
            Core.Sound.Play("SE_OPEN_BOX");
            var slot = mList[Math.Clamp(index, 0, mList.Count - 1)];
            words.FloatingKey(hitPos, slot.Parent!, () =>
            {
                Core.Sound.Play("SE_GETCURRENCY");
                slot.Pop();
                Later(Rests, () => Node.ScaleTo(0, Goes).Then(() => Node.Shown = false));
            });
        });
    }
}
