using Engine;
using vettle;

/// <summary>Somebody who runs next to the player: his flag, his name, and where he is.</summary>
public sealed class RaceRival : Component
{
    public Image flag = null!;
    public Label name = null!, place = null!;

    /// <summary>Where nobody is, there is nothing to see.</summary>
    public void Show(Neighbour? rival)
    {
        Node.Shown = rival != null;
        if (rival is not { } near) return;
        flag.Sprite = Flags.Of(near.Who.Country);
        (name.Text, place.Text) = (near.Name, near.Place);
    }

    /// <summary>Nobody is before the player: he has this place himself.</summary>
    public void ShowLead()
    {
        Node.Shown = true;
        flag.Sprite = Flags.Of(Player.instance.MRankData?.Country ?? "");
        (name.Text, place.Text) = (Words.Of("You lead!"), Words.Of("Nobody is ahead"));
    }
}

/// <summary>The flags of all who race.</summary>
public static class Flags
{
    /// <summary>What has no picture races for the fair.</summary>
    public static Sprite? Of(string code) =>
        Resources.Load<Sprite>("NationalFlag/" + code) ?? Resources.Load<Sprite>("NationalFlag/" + RankingManager.DefaultUserCountryCode);
}
