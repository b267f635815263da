/// <summary>Numbers by which several rooms go.</summary>
public static class MagicNum
{
    public const float CrossHair_Radius = .1f;          // units, where it stands before the eye
    public const float Finger_AimCenter_Distance = 6;   // of these, within which a finger hides what is aimed at
    public const int BOW_LOOSE_FRAME = 3;               // steps from the release until something is seen to fly
    public const float ARROW_FLIGHT_ROTATE_SPEED = 3;   // times as fast as its clip
}
