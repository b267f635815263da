// A sound card that only pretends takes all that it gets without ever waiting. Whoever closes the game isn't kept by it.
using System.Diagnostics;
using System.Threading;
using Desktop;
using static SDL.SDL3;

string card = Path.Combine(Storage.Folder, "card");
File.WriteAllText(card, "pcm.!default { type null }");
SDL_setenv_unsafe("ALSA_CONFIG_PATH", card, 1);
SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "alsa");
var speakers = new Speakers();
Thread.Sleep(1000);                                     // until it is far ahead
var watch = Stopwatch.StartNew();
speakers.Dispose();
Print($"silent after {watch.Elapsed.TotalSeconds:0.00} s");
Expect(watch.Elapsed.TotalSeconds < 1, "the sound ends with the game");
