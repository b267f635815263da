// Writes what is in a locked archive to config.txt beside it: ARCHIVE=2.res PHRASE=... ./drive docs/archive.csx
string archive = Environment.GetEnvironmentVariable("ARCHIVE") ?? "", phrase = Environment.GetEnvironmentVariable("PHRASE") ?? "";
Expect(QV.Test.DecryptConfig.DecryptArchiveConfig(archive, phrase), "nothing is written");
