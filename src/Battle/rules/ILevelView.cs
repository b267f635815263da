using System.Numerics;
using QV.Data;

/// <summary>The screen of a level with points, medals and rounds, as its rules know it.</summary>
public interface ILevelView
{
    /// <summary>More than gold can be won.</summary>
    bool hasCrown { get; }

    /// <summary>Whether the target that brings the crown was hit; none where the friend decides.</summary>
    bool? isGetCrown { get; }

    /// <summary>Is told the seconds that have passed.</summary>
    Action<float>? OnElapsedTimeUpdate { set; }

    // ---------------------------------------------------------------- what a shot brings

    /// <summary>What is said to the shot that has arrived stands where it has hit.</summary>
    void SpeakOf(Vector3 hit);

    void ShowPoints(int points, int hits, bool isCombo, Global.WeaponType weapon);

    void ShowMiss();
    void ShowCombo(ShootData shot, Func<int, int> worth);
    void ShowEarned(Currency currency, TargetObject target);
    void showCurrent(PlayerInfo curPlayer, bool isBelleDie);
    void OnDropKey(int targetId, Vector3 hitPoint);

    /// <summary>Somebody was hit who must be spared. The friend forgives that once; after that, and with all others, the crown is lost.</summary>
    void TellOfCrown(TargetObject hit, bool isLost);

    // ---------------------------------------------------------------- what comes next

    /// <summary>Lets a shot decide something as soon as nothing that helps is on its way to him.</summary>
    void AfterBonus(Action decide);

    void ShowCurrBullets(PlayerInfo curPlayer);

    /// <summary>A shot without wind is over.</summary>
    void LetWindBlow();

    void OnRoundChanged(int currRoundIndex, int prevRoundCostBullets);

    /// <summary>Asks whether the player wants more shots.</summary>
    void OfferRevive(Action revive, Action quit);

    /// <summary>The player has nothing more to do.</summary>
    void OnLevelEnd(int costBullets);

    void OnFail(PlayerProxy proxy, Action Callback);
    void QuitBattleAni(PlayerShootParam param, Action callBack);
}
