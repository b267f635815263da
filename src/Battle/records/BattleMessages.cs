using System.Numerics;
using Engine;

/// <summary>What a battle adds to the messages of the game.</summary>
public static class BattleMessages
{
    extension(MsgType)
    {
        public static Message<ShootData> SHOOT_GO => new("SHOOT_GO");

        /// <summary>A shot has hit: how deep the eye may follow it, and whether the target stops it.</summary>
        public static Message<float, bool> SHOOT_DONE => new("SHOOT_DONE");

        /// <summary>A shot has hit nothing: how deep the eye may follow it.</summary>
        public static Message<float> SHOOT_MISS => new("SHOOT_MISS");

        public static Message REUSE_BULLET => new("REUSE_BULLET");

        /// <summary>Slow motion is over: targets are so quick again, as a rule 1.</summary>
        public static Message<float> CANCEL_ANIM_SLOW_DOWN => new("CANCEL_ANIM_SLOW_DOWN");

        /// <summary>The angles of who aims, and the lowest and highest of them.</summary>
        public static Message<Vector3, float, float> GRENADE_MOVE_EFFECT => new("GRENADE_MOVE_EFFECT");

        /// <summary>The next grenade may be thrown.</summary>
        public static Message GRENADE_SHOW_EFFECT => new("GRENADE_SHOW_EFFECT");
    }
}
