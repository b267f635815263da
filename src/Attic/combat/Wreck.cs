using System.Numerics;
using Engine;
using QVCore;

/// <summary>Those of the night shift, and what they throw, can also go to pieces. Today they fall as one, or lose a limb.</summary>
public static class Wreck
{
    const float Away = .03f;                    // units a second that a force gives to light parts

    extension(BeAttackController body)
    {
        /// <summary>All that can come off does.</summary>
        public void Explode() => body.OtherExplode(300);

        public void OtherExplode(float force) => body.Get<LooseParts>()?.DropAll(new(0, 0, force * Away));

        /// <summary>An effect that he carries plays some time after his end, and goes.</summary>
        public void PlayDeathEffect(Node deathFx, float delayTime) => Tween.After(delayTime, () =>
        {
            deathFx.PlayEffects();
            deathFx.Destroy(deathFx.EffectLength());
        }, deathFx);

        /// <summary>Puts something there that nobody has to hit.</summary>
        public Node? DisplayUnTarget(string name, Vector3 pos)
        {
            var thing = body.targetObj == null || name == "" ? null : Resources.Load<Node>("Prefabs/Targets/" + name)?.Instantiate();
            thing?.Position = pos;
            return thing;
        }

        /// <summary>Shots go through him.</summary>
        public void CloseColliderOnDie() => body.targetObj?.targetCtrl?.colliders.ForEach(static part => part.collider.On = false);

        public void StopSoundOnDie()
        {
            foreach (var sound in body.Node.GetAll<SoundSource>()) sound.Stop();
        }
    }

    extension(SkillBulletController bullet)
    {
        public void Explode(Vector3? forceVector = null) => bullet.Get<LooseParts>()?.DropAll((forceVector ?? default) * Away);

        /// <summary>A sound, and an effect where a node of its target is.</summary>
        public static void HiddenBulletEffect(string soundName, string effectName, string attachName, Node targetTrans)
        {
            if (soundName != "") Core.Sound.Play(soundName);
            if (effectName != "" && targetTrans.FindDeep(attachName) is { } place) SkillBulletController.PlayHitEffect(Resources.Load<Node>("Prefabs/Effect/" + effectName), place);
        }
    }

    extension(SkillController)
    {
        /// <summary>An effect goes along with him, as long as it lasts or longer.</summary>
        public static Node? PlayAttackEffect(string skillEffect, Node effectAttach, float seconds)
        {
            if (skillEffect == "" || Resources.Load<Node>("Prefabs/Effect/" + skillEffect)?.Instantiate(effectAttach) is not { } effect) return null;
            effect.PlayEffects();
            effect.Destroy(MathF.Max(seconds, effect.EffectLength()));
            return effect;
        }
    }
}
