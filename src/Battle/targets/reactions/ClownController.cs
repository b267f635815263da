using Engine;

/// <summary>A clown in his box. The button lets him out; he sways for a while, and is gone again.</summary>
public sealed class ClownController : ToyTarget
{
    const float Ends = 2;               // seconds in which he is back in his box for good

    const float LidFalls = 1;           // after so many seconds

    public float SwingTime = 10;        // seconds that the box stays open
    public Collider anniuCol = null!;   // the button
    public Collider bellyCol = null!;   // the clown
    public SoundSource? Jack, Lid;

    float left;                         // until the box closes; 0: it is shut

    protected override void Started() => bellyCol.Node.Shown = false;

    public override float idle()
    {
        left = 0;
        Show(isOpen: false);
        return base.idle();
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        base.hit(sr, data, life);
        if (sr?.hitCollider == anniuCol && left <= 0) Open();
        else if (sr?.hitCollider == bellyCol && left > 0) Get<Machine>()?.Trigger("hit");
        return 0;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        base.hit(sr, data, 0);
        Close("lastHit");
        return Ends;
    }

    protected override void Update()
    {
        if (isStop || left <= 0 || (left -= Time.Delta) > 0) return;
        Close("closeBox");
        if (targetObj is { } target) target.Life = target.MaxLife;     // the button is worth a hit again
    }

    void Open()
    {
        left = SwingTime;
        Get<Machine>()?.Trigger("openBox");
        Jack?.Play();
        Show(isOpen: true);
    }

    void Close(string trigger)
    {
        left = 0;
        Get<Machine>()?.Trigger(trigger);
        Lid?.Play(LidFalls);
        Show(isOpen: false);
    }

    /// <summary>What can't be seen can't be hit, and what can be hit is what one aims at.</summary>
    void Show(bool isOpen)
    {
        (bellyCol.Node.Shown, anniuCol.Node.Shown) = (isOpen, !isOpen);
        if (targetObj is { } target) target.transCenter = (isOpen ? bellyCol : anniuCol).Node;
    }
}
