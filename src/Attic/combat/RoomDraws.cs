using System.Globalization;
using System.Numerics;
using Engine;

/// <summary>Rooms and waves by lot. Those of the nights are written by hand.</summary>
public static class RoomDraws
{
    extension(BattleRoomManager)
    {
        /// <summary>So many rooms, each drawn from all of them.</summary>
        public static List<int> GetRoomList(int maxRoomCount, IReadOnlyList<int> rooms) => [.. Enumerable.Range(0, Math.Max(0, maxRoomCount)).Select(_ => rooms[Chance.Below(rooms.Count)])];

        /// <summary>Draws by weights in percent. What they leave of a hundred draws 0.</summary>
        public static int GetRandomValue(IEnumerable<KeyValuePair<int, int>> map)
        {
            int drawn = 1 + Chance.Below(100), sum = 0;
            return map.FirstOrDefault(entry => (sum += entry.Value) >= drawn).Key;
        }

        /// <summary>Mixes some into the first places of others.</summary>
        public static void RandomInsert(List<int> mainList, IEnumerable<int> list, int rangeCount)
        {
            foreach (int one in list) mainList.Insert(Chance.Below(rangeCount), one);
        }

        /// <summary>A place from "1&amp;2&amp;3"; none from anything else.</summary>
        public static Vector3 GetVecterFromStr(string info) =>
            info.Split('&') is [var x, var y, var z] ? new(Number(x), Number(y), Number(z)) : default;
    }

    extension(BaseRoomInfo room)
    {
        public bool HasBoxPath(int pathNum) => room.GetPaths(pathNum).Count > 0;
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
