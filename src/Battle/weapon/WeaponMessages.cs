using Engine;

/// <summary>What a weapon adds to the messages of a battle.</summary>
public static class WeaponMessages
{
    extension(MsgType)
    {
        /// <summary>The weapon is ready for a round.</summary>
        public static Message<AimController> BATTLE_ENTER => new("BATTLE_ENTER");

        /// <summary>A flying grenade touches something.</summary>
        public static Message<Collider> GRENADE_MOVE_COLLISION => new("GRENADE_MOVE_COLLISION");
    }
}
