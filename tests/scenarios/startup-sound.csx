// Eight channels: music on the first, effects on the others, and each is silent when the player wants it so.
using QV.Sound;
using QVCore;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
var sound = Core.Sound;
Until(() => !SoundManager.IsPlaying("SE_TITLE"), 10);

for (int i = 1; i <= 7; i++) Expect(sound.PlaySoundfx(SoundEnum.UI_BUTTON, loop: true) == i, $"effect {i} has a channel");
Expect(sound.PlaySoundfx(SoundEnum.UI_BUTTON) == -1, "the eighth has none");
Expect(Sound.Channels[0].IsPlaying, "the music has kept its own");
SoundManager.Stop("UI_BUTTON");
Expect(!SoundManager.IsPlaying("UI_BUTTON"), "all are stopped by name");
for (int i = 1; i <= 7; i++) sound.PlaySoundfx(SoundEnum.SE_MISS_WOOD);
Expect(sound.PlaySoundfx(SoundEnum.SE_MISS_WOOD) == -1 && sound.PlaySoundfx(SoundEnum.UI_BUTTON) == 1, "spent pellets leave room for the rest");
SoundManager.Stop("UI_BUTTON");
SoundManager.Stop("SE_MISS_WOOD");

var voices = new Node("voices").Add<SoundController>();
var bell = new Node("bell", voices.Node).Add(new SoundSource { Clip = Resources.Load<SoundClip>("Sound/count") }) as SoundSource;
voices.Play("bell");
new Node("for clips").Add<AudioPlayer>().PlaySoundfxOnce("UI_BUTTON");
Expect(bell!.IsPlaying && SoundManager.IsPlaying("UI_BUTTON"), "layouts can ask by name");
voices.Stop("bell");
SoundManager.Stop("UI_BUTTON");
Expect(!bell.IsPlaying && sound.PlayClip(bell.Clip!, loop: false) == 1, "a clip takes the first free channel");
SoundManager.Stop(1);

int rising = sound.FadeInSound(SoundEnum.SE_ClapBig, loop: true, 1);
Step(.5);
Expect(Sound.Channels[rising] is { IsPlaying: true, Volume: > .4f and < .6f }, "a sound can come up slowly");
sound.StopAllExcept(SoundTools.AUDIO_BGM_MUSK);
Expect(!Sound.Channels[rising].IsPlaying && Sound.Channels[0].IsPlaying, "and all but the music can end at once");

sound.Mute(MuteType.SoundEff, true);
Expect(sound.PlaySoundfx(SoundEnum.UI_BUTTON) == -1 && Sound.Effects == 0, "effects are off");
foreach (int channel in new[] { -1, Sound.ChannelCount })           // who was told so has nothing to end
{
    SoundManager.Stop(channel);
    sound.FadeOutSound(channel, 1);
}
sound.FadeOutSound(0, 1);
Step(.5);
Expect(Sound.Channels[0] is { IsPlaying: true, Volume: > .4f and < .6f }, "the music falls, muted effects or not");
Step(.6);
Expect(!Sound.Channels[0].IsPlaying, "and ends");

sound.Mute(MuteType.BG, true);
sound.PlayBGM(SoundEnum.AMB_HARBOR);
Expect(!Sound.Channels[0].IsPlaying, "music is off, too");
sound.Mute(MuteType.BG, false);
Expect(Sound.Channels[0] is { IsPlaying: true, Volume: 1 } && Sound.Channels[0].Clip!.Name == "BGM_LOBBY", "the scene's music comes back");

// A battle's delayed calls end with it.
string scenes = Path.Combine(Storage.Folder, "content", "Scenes");
Directory.CreateDirectory(scenes);
File.WriteAllText(Path.Combine(scenes, "Bake_Harbour.scene"), "<scene><node name=\"field\"/></scene>");
Resources.AddFolder(Path.GetDirectoryName(scenes)!);
var called = new List<string>();
vettle.Game.DelayedCall(() => called.Add("title"), .5f);
Scenes.Load("Bake_Harbour");
vettle.Game.DelayedCall(() => called.Add("battle"), .1f);
vettle.Game.DelayedCall(() => called.Add("left battle"), .5f);
Step(.2);
Scenes.Load("Game");
Step(1);
Expect(called is ["battle", "title"], string.Join(", ", called));
