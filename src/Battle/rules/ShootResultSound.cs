using Engine;
using QV.Data;
using QV.Sound;
using QVCore;

/// <summary>What is said to a shot that has brought points.</summary>
public static class ShootResultSound
{
    public static void PlayScoreSounds(int score)
    {
        if (score > 0) Core.Sound.PlaySoundfx(score switch
        {
            1 => (Chance.Below(2) == 0 ? CommonDefines.SOUND_SCORE_SE : CommonDefines.SOUND_POINTSCORE_SE)[score],
            2 => SoundEnum.VO_X10POINT_00,
            3 => SoundEnum.VO_X10POINT_02,
            _ => SoundEnum.VO_X10POINT_01,
        });
    }

    /// <summary>After the last shot of a lent pistol: the points of all of them.</summary>
    public static void PlayScoreSoundsWithPistol(int score) => Core.Sound.PlaySoundfx(score switch
    {
        > 20 => SoundEnum.VO_X10POINT_02,
        > 10 => SoundEnum.VO_X10POINT_01,
        _ => SoundEnum.VO_X10POINT_00,
    });
}
