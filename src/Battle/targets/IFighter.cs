using vettle;

/// <summary>Who leads a target that fights back, as the target knows him.</summary>
public interface IFighter
{
    Global.MonsterType monsterType { get; }

    /// <summary>The target is made.</summary>
    void Join(TargetObject target);

    /// <summary>Its round begins.</summary>
    void Come();

    void OnAttacked(int life);

    /// <summary>It is taken away.</summary>
    void Go();
}
