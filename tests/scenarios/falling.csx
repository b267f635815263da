// A bottle breaks into pieces that fall and vanish; a figure falls where it was hit and gets up again.
Hall.Open();
Step(1);

void Shoot(Vector3 point)
{
    var at = Camera.Main!.ToScreen(point);
    Press(at.X, at.Y);
    Step(.05);
    Release();
    Step(.05);
}

var bottle = Find<Breakable>("bottle3")!;
Shoot(bottle.Node.ToWorldPoint(new(0, 2, 0)));
Expect(bottle.IsBroken, "the bottle breaks");
var pieces = Find("bottle.pieces")!;
Shot("broken");
Step(.15);
Shot("pieces");
Expect(pieces.Children.All(p => p.Position.Y > 0), "the pieces are above the ground");
Step(2);
Expect(pieces.Children.All(p => p.Position.Y is > 0 and < 1), "they have fallen");
Shot("fallen");
Step(3);
Expect(!pieces.IsShown, "and vanish");
bottle.Mend();

var figure = Find<Ragdoll>("figure")!;
var head = figure.Node.FindDeep("head")!;
float height = head.Position.Y;
Shoot(head.ToWorldPoint(new(0, 1.2f, -.9f)));
Expect(figure.IsFull, "the figure goes limp");
for (int i = 0; i < 4; i++)
{
    Step(.25);
    Shot($"figure{i}");
}
Expect(head.Position.Y < height / 2, $"it falls: {head.Position.Y} of {height}");
Until(() => !figure.IsFull, 6);
Step(1);
Expect(Math.Abs(head.Position.Y - height) < .1f, "it stands again");
Shot("up");
