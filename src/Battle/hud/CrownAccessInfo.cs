using Engine;
using QVCore;
using vettle;

/// <summary>
/// What a crown still needs: with a rifle the friend bears one hit and not a second one, with a shotgun each double fills a cell.
/// </summary>
public sealed class CrownAccessInfo : Component
{
    const float Rests = .5f;                    // between the last cell and the crown

    public Node go_heart = null!, go_heart_red = null!, go_heart_gray = null!;         // her part; her face, and what is left of it
    public Node cross = null!;                  // on her face after the first hit
    public Node go_energy = null!, energyParent = null!;
    public ClipPlayer ani = null!;

    bool isDie;

    /// <summary>Doubles that the crown takes.</summary>
    public int crownPower { get; private set; }

    /// <summary>Cells that are lit.</summary>
    public int energyCount { get; private set; }

    /// <summary>The crown is still to be had, and takes that she comes to no harm.</summary>
    public bool TakesFriend => Node.Shown && go_heart.Shown && !isDie;

    /// <summary>The cell that comes next. The last one is the first from the left.</summary>
    public Node Next => energyParent.Children[Math.Clamp(crownPower - energyCount - 1, 0, energyParent.Children.Count - 1)];

    /// <summary>Shows what the level asks for, and answers the weapon that it is made for.</summary>
    public int Init(int lv)
    {
        var level = TableData.Now.GetLevelByID(lv)!;
        var kind = WeaponKind.Of(level);
        crownPower = level.crownPower;
        if (!kind.CrownTakesFriend && !kind.CrownTakesDoubles)
        {
            Log.Error("Crown  Access  Info  Error");
            return level.fittedWeapon;
        }
        Node.Shown = true;
        (go_heart.Shown, go_energy.Shown) = (kind.CrownTakesFriend, kind.CrownTakesDoubles);
        go_heart_red.Get<Image>()!.ShowCompanion();
        go_heart_gray.Get<Image>()!.ShowCompanion("Gray");
        for (int i = 0; i < energyParent.Children.Count; i++) energyParent.Children[i].Shown = i < crownPower;
        return level.fittedWeapon;
    }

    /// <summary>The friend was hit, and is cross from now on: once more, and the crown is lost.</summary>
    public void Warn()
    {
        if (!TakesFriend) return;
        cross.Shown = true;
        ani.Play("HeartWarnsAni");
    }

    /// <summary>The crown is lost once.</summary>
    public void OnShootFinished(Global.WeaponType type, bool isBelleDie)
    {
        if (!WeaponKind.Of(type).CrownTakesFriend || !isBelleDie || isDie) return;
        isDie = true;
        Core.Sound.Play("SE_HEART_BROKEN");
        ani.Play("HeartBrokenAni");
    }

    /// <summary>A cell has arrived.</summary>
    public void OnGetEnergon()
    {
        Next.Get<ClipPlayer>()!.Play("EneryAni");
        if (++energyCount < crownPower) return;
        Later(Rests, () =>
        {
            Core.Sound.Play("SE_PITH_ON");
            ani.Play("EnergyCollectedAni");
        });
    }
}
