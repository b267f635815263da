using Engine;

/// <summary>Opens and closes the crosshair of a gun with a crank without a shot.</summary>
public static class CrosshairArms
{
    extension(CrosshairsMonitor crosshair)
    {
        /// <summary>As a shot does it: wide at once, and then together again.</summary>
        public Tween Fire() => crosshair.Move(crosshair.Spread, 0);

        public Tween Expanding() => crosshair.Move(0, crosshair.Spread);
        public Tween Narrowed() => crosshair.Fire();

        /// <summary>Opens its arms, or lets them come from wide open; without a spread they only close.</summary>
        public Tween BeginCrossHairSpread(bool isSpread, bool isFromMax) => isSpread && !isFromMax ? crosshair.Expanding() : crosshair.Fire();

        Tween Move(float from, float to) => Tween.Number(from, to, crosshair.Closes, spread =>
        {
            foreach (var arm in crosshair.Arms) arm.Rect.At = new(0, crosshair.Offset + spread);
        }, crosshair.Node);
    }
}
