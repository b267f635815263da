using Engine;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>What could go along with a step of the night's walkers, and with a step up the tower: dust, a sound, a little show.</summary>
public static class GoesAlong
{
    extension(MonsterAnimController figure)
    {
        /// <summary>An effect at his feet for as long as he walks.</summary>
        public Node? PlayMoveEffect(string skillEffect, Node effectAttach)
        {
            var effect = Resources.Load<Node>("Prefabs/Effect/" + skillEffect)?.Instantiate(effectAttach);
            effect?.PlayEffects();
            return effect;
        }

        public void PlayAnimSound(string soundName)
        {
            if (soundName != "" && !SoundManager.IsPlaying(soundName)) Core.Sound.Play(soundName);
        }

        /// <summary>He stands: neither is needed any more.</summary>
        public void StopMove(Node? effect, string soundName)
        {
            effect?.Destroy();
            SoundManager.Stop(soundName);
        }
    }

    extension(DungonSettlePanel)
    {
        /// <summary>A little show, if there is one, before he goes on.</summary>
        public static void OnSettle(Action callback) => AdManager.instance.TryPlayInterstitialAd(callback, InterstitialAdType.LEVEL_END);
    }
}
