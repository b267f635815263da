using Engine;

/// <summary>What the night shift adds to the messages of a battle.</summary>
public static class NightMessages
{
    extension(MsgType)
    {
        /// <summary>Somebody of the night shift strikes, or lets go of what he throws.</summary>
        public static Message<TargetObject> ZOMBIE_READY_TO_ATTACK => new("ZOMBIE_READY_TO_ATTACK");
        public static Message<TargetObject> ZOMBIE_Emit_Bullet => new("ZOMBIE_Emit_Bullet");
    }
}
