using System.Numerics;
using Engine;

namespace Showroom;

/// <summary>Lays boards from each of the nodes below it to the next, in a gentle curve. Those behind the open levels are grey.</summary>
public sealed class Boardwalk : Component
{
    const float Step = 1, Rim = 2.6f;       // from board to board, and around a button

    static readonly Color wood = Color.Parse("e6b069"), grey = Color.Parse("b9c3d3");

    public int Open = 4;

    protected override void Created()
    {
        var stops = Node.Children.ToArray();
        for (int i = 0; i + 1 < stops.Length; i++)
        {
            Vector3 from = stops[i].LocalPosition, to = stops[i + 1].LocalPosition;
            float length = (to - from).Length(), side = i % 2 == 0 ? -1.25f : 1.25f;
            Vector3 At(float way) => Vector3.Lerp(from, to, way / length) + new Vector3(side * MathF.Sin(way / length * MathF.PI), .35f, 0);
            int boards = (int)((length - 2 * Rim) / Step) + 1;
            float first = (length - (boards - 1) * Step) / 2;
            for (int k = 0; k < boards; k++)
            {
                var board = new Node("board", Node) { LocalPosition = At(first + k * Step) };
                board.LookAt(board.Position + At(first + k * Step + .1f) - board.LocalPosition);
                board.LocalAngles += new Vector3(0, k * 37 % 9 - 4, 0);
                board.Add(new Mesh { Model = "map-board", Paint = i < Open ? wood : grey });
            }
        }
    }
}
