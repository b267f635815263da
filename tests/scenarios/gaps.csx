// Who walks from point to point over gaps comes round, and again.
#load "../showroom/gaps.csx"
for (int round = 0; round < 2; round++)
    for (int point = 0; point < 4; point++)
    {
        Until(() => enemy.stepIndex == (point + 1) % 4, 40);
        var ground = enemy.pathArray[point];
        Expect(Vector3.Distance(enemy.Node.Position, ground) < 1, $"he stands at {ground}, not at {enemy.Node.Position}");
        Shot($"gaps-{round}-{point}");
    }
Shot("gaps-last");
Expect(enemy.Hops == 7, "he has hopped over each gap");
