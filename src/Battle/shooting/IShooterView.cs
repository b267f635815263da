using vettle;

/// <summary>The battle's screen, as the shooter knows it.</summary>
public interface IShooterView
{
    ChallengeDataDefine proChallengData { get; }

    /// <summary>The battle waits until another weapon lies in the player's hands.</summary>
    bool BeginsWithAnother { get; }

    /// <summary>Shows what an improved weapon brings.</summary>
    void InitGunAttribute();

    /// <summary>Introduces something new, and goes on when the player has seen it.</summary>
    void ShowObstacleCue(string name, TargetController? targetCtrl, Action doJob);

    /// <summary>Lets a newcomer hear what the level is about, before its field shows itself or before the first shot, and goes on then.</summary>
    void CreatGuidePanel(bool isInitWords, Action callback);

    /// <summary>While somebody aims there is a way to put the weapon down without a shot.</summary>
    void CancelBtnContrl(bool press);

    /// <summary>The weapon in his hands has no bullets of its own left.</summary>
    void OnDungonBulletsRunout();
}
