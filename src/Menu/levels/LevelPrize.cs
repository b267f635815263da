using Engine;
using vettle;

/// <summary>What the card of a level brings for a little show.</summary>
public abstract class LevelPrize : Component
{
    public Node go_Hand = null!;
    public Label heading = null!;

    public bool IsRunning { get; protected set; }
    /// <summary>What was won; 0 until then.</summary>
    public int Won { get; protected set; }
    /// <summary>The weapon that was won.</summary>
    public virtual int Lent => 0;
    /// <summary>What its button says when it costs nothing.</summary>
    public abstract string Free { get; }
    /// <summary>What the card says as long as it is closed.</summary>
    public abstract string Locked { get; }

    public abstract void PlayRandomAni();
}
