using Engine;

/// <summary>What a shooter adds to the messages of a battle.</summary>
public static class ShooterMessages
{
    extension(MsgType)
    {
        /// <summary>The shot or the aim is over: what the shooter did before, and whether he gave up the shot.</summary>
        public static Message<AimController, Shooter.Shoot_Status, bool> BATTLE_RESET => new("BATTLE_RESET");
    }
}
