using Engine;
using vettle;

/// <summary>
/// Older and other forms of screens, and features that wait for their players. Nobody below knows this project: a living screen offers a
/// button to a path, and without the word that opens it there is nothing at that path.
/// </summary>
public static class Attic
{
    /// <summary>Makes its screens and components known. The game's own content is open already.</summary>
    public static void Open()
    {
        Resources.AddFolder(Content.Attic);
        Fields.Know(typeof(Attic).Assembly);
        ShootView.Guide = Lessons.Give;
        LocalMoveCamera.Other = static (camera, shot, head, deepest) => ContrastTest.IsOpenClassic ? OlderRides.Choose(camera, shot, head, deepest) : null;
        ToEvaluate.Present = static (level, then) => ContrastTest.IsOpenGifts && GivingWeaponsPanel.Before(level, then);
        LevelCard.Other = static () => ContrastTest.IsUseLevelItem ? null : ContrastTest.IsOpenClassic ? "UnPack/EnterView" : "UnPack/LeveLEnterInfo";
        ShootView.Prepared = static view =>
        {
            CrownTarget.Crown(view);
            AwardInfo.CheckCurrAward(view);
        };
        Messenger.MarkAsPermanent(MsgType.LoadingProgress.Name);
        Messenger.AddListener(MsgType.LoadingProgress, CrownTarget.Announce);
        ResultPanel.HandedOut = static paid =>
        {
            if (ContrastTest.IsOpenGifts) SuggestToBuyInfo.ExhibitionPurchasable(paid);
        };
    }
}
