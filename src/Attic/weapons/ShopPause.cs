using Engine;

/// <summary>The shop's own pause between two little shows that pay for a weapon.</summary>
public static class ShopPause
{
    public const float mFT = 5;                 // seconds

    static float ends;

    extension(UIManager)
    {
        /// <summary>Seconds that are left of it.</summary>
        public static float CoolingTime => MathF.Max(0, ends - Time.Now);

        /// <summary>Such a show was just seen. It is false again when the pause is over.</summary>
        public static bool IsAdCountDown
        {
            get => UIManager.CoolingTime > 0;
            set => ends = value ? Time.Now + mFT : 0;
        }
    }
}
