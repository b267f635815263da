// What every screen of the menu may use: short words, things that fly to their place, and the screen before a battle.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 2);

AlertTips.ShowTips("Gold Shortage!");
Step(.3);
Shot("toast");
Step(.8);
Expect(Find("AlertTips(Clone)") == null, "the word goes away by itself");
AlertTips.ShowTips("A long word, which somebody reads for quite a while");
Step(.5);
Tap("BtnWeapon");
Step(.1);
Expect(!AlertTips.IsShown, "it doesn't come along to another screen");
Tap("BtnTargetPractice");
Step(.3);

bool isDone = false;
var gear = Find("btnSetting")!;
var star = Resources.Load<Sprite>("star")!;
UIGetTips.Show([.. Enumerable.Range(1, 6).Select(i => new UIGetTips.Thing(star, i, gear))], () => isDone = true);
Expect(UIGetTips.PlaceOf(4, 6) == new Vector2(-225, 80) && UIGetTips.PlaceOf(1, 2).X == 75, "a short last row starts where the others do");
Step(.6);
Shot("things");
Until(() => isDone, 2);
Step();
Expect(Find("UIGetTips(Clone)") == null, "everything has arrived");

bool isOver = false;
LoadingView.Closed += () => isOver = true;
Core.Player.create(1, 100, 100, 100, 2, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
Messenger.Broadcast("LoadingProgress", true);
Step(1);
Shot("loading");
Messenger.Broadcast("LoadingProgress", false);
Step(1.3);
Expect(!isOver, "nobody reads a tip that quickly");
Step(.7);
Expect(isOver, "then the battle begins");
Step(.5);
Expect(Find("LoadingRoot(Clone)/screen") == null, "and the screen has made way");

// Who knows all that already waits for nothing but the battle, as does who has read the level's card.
isOver = false;
Messenger.Broadcast("LoadingProgress", true);
Messenger.Broadcast("LoadingProgress", false);
Step(.1);
Expect(isOver, "nothing is told twice");
Step(.5);

// Something new can be skipped, but not what is still loading.
isOver = false;
Core.Player.create(1, 100, 100, 100, 3, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
Messenger.Broadcast("LoadingProgress", true);
Step(.8);
Press(320, 700);
Release();
Step(.2);
Expect(!isOver, "nothing is there yet");
Messenger.Broadcast("LoadingProgress", false);
Step(.1);
Expect(isOver, "the battle begins as soon as it can");
