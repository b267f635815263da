using Engine;

namespace Workbench;

/// <summary>Plays the clips of what it lies on one after the other, one for each time that N is pressed.</summary>
public sealed class AnimationTest : Component
{
    int index;

    protected override void Update()
    {
        if (!Input.WasPressed(Key.N) || Pointer.IsWriting) return;
        var clips = Node.GetAll<ClipPlayer>().SelectMany(static player => player.States.Select(state => (player, state.Name))).ToList();
        if (clips.Count == 0) return;
        var (figure, clip) = clips[index++ % clips.Count];
        figure.Stop();
        figure.Play(clip);
    }
}
